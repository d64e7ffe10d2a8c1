import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { TextInput, type TextInputProps } from './TextInput';

interface BigTextInputProps extends Omit<TextInputProps, 'style' | 'placeholder'> {
  placeholderTxt?: string;
  isRTL?: boolean;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
}

const ignore = () => undefined;

/** A box for several lines of text. The return key ends the writing. */
export const BigTextInput = ({ placeholderTxt, isRTL = false, style, inputStyle, ...field }: BigTextInputProps) => (
  <View style={[styles.box, style]}>
    <TextInput
      autoCapitalize="none"
      onSubmitEditing={ignore}
      {...field}
      multiline
      blurOnSubmit
      placeholder={placeholderTxt}
      style={[styles.text, inputStyle, { textAlign: isRTL ? 'right' : 'left' }]}
    />
  </View>
);

const styles = StyleSheet.create({
  box: { flexDirection: 'row', borderRadius: 10, borderWidth: 0.5, borderColor: 'rgba(155,155,155,0.5)' },
  text: {
    flex: 1,
    marginHorizontal: 10,
    paddingTop: 8,
    height: 90,
    textAlignVertical: 'top',
    fontSize: 15,
    fontWeight: 'normal',
    letterSpacing: -0.21,
    color: '#000000',
  },
});
