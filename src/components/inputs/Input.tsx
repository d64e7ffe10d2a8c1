import { StyleSheet, View } from 'react-native';

import { TextInput, type TextInputProps } from './TextInput';

type InputProps = Pick<TextInputProps, 'value' | 'onChangeText' | 'placeholder' | 'secureTextEntry' | 'onFocus'>;

export const Input = ({ value, onChangeText, placeholder, secureTextEntry, onFocus }: InputProps) => (
  <View style={styles.row}>
    <TextInput
      {...{ value, onChangeText, placeholder, secureTextEntry, onFocus }}
      autoCorrect={false}
      style={styles.text}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flex: 1, height: 45 },
  text: { color: '#000', fontSize: 15, paddingHorizontal: 5, flexGrow: 2 },
});
