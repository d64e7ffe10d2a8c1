import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { TavroText } from '../../components';
import { ink } from '../../core/ink';
import { colorsV2 } from '../../core/palette';

interface QuestionLinkProps {
  question: string;
  link: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A question such as "No account yet?", with a link to the right page. */
export const QuestionLink = ({ question, link, onPress, style }: QuestionLinkProps) => (
  <View style={[styles.box, style]}>
    <TavroText style={[styles.text, { color: colorsV2().button }]}>{question}</TavroText>
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.link}>
      <TavroText fontWeight={600} style={[styles.text, styles.linkText]}>
        {link}
      </TavroText>
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 15, textAlign: 'center' },
  link: { minWidth: 64, minHeight: 44, paddingHorizontal: 6, justifyContent: 'center' },
  linkText: { color: ink.link, textDecorationLine: 'underline' },
});
