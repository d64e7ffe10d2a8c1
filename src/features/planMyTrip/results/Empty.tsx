import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { CustomButton, TavroText, useTexts } from '../../../components';
import { Actions } from '../../../navigation/service';
import { emptyStation } from '../pictures';

/** Says that no car is free, and leads back to the search. */
export function Empty() {
  const text = useTexts();
  const { width } = useWindowDimensions();
  return (
    <View style={styles.page}>
      <SvgXml xml={emptyStation} width={width} height="50%" preserveAspectRatio="xMidYMid slice" />
      <TavroText accessibilityRole="header" fontWeight="500" style={styles.title}>
        {text('empty_list_bold_string')}
      </TavroText>
      <TavroText style={styles.text}>{text('empty_list_below_image')}</TavroText>
      <CustomButton
        onPress={() => (Actions.currentScene() === 'A2aListView' ? Actions.planMyTrip() : Actions.pop())}
        buttonStyle={styles.button}
      >
        {text('empty_list_button_text')}
      </CustomButton>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: 40 },
  title: { marginTop: 20, fontSize: 18, lineHeight: 26, textAlign: 'center' },
  text: { marginTop: 6, marginHorizontal: 24, fontSize: 14, lineHeight: 21, textAlign: 'center' },
  button: { marginTop: 'auto', marginHorizontal: 32, borderRadius: 25 },
});
