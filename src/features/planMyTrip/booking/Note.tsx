import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { TavroText, useSide } from '../../../components';

interface NoteProps {
  title: string;
  description: string;
  containerStyle?: StyleProp<ViewStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  descriptionContainerStyle?: StyleProp<ViewStyle>;
  descriptionTextStyle?: StyleProp<TextStyle>;
}

/** A hint in a tinted box. */
export function Note({ title, description, ...look }: NoteProps) {
  const side = useSide();
  return (
    <View style={[styles.box, look.containerStyle]}>
      <View style={look.titleContainerStyle}>
        <TavroText fontWeight="bold" style={[side, look.titleTextStyle]}>
          {title}
        </TavroText>
      </View>
      <View style={look.descriptionContainerStyle}>
        <TavroText style={[styles.text, side, look.descriptionTextStyle]}>{description}</TavroText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 14, gap: 4, borderTopWidth: 2, borderTopColor: '#338bf1', backgroundColor: '#e3f0ff' },
  text: { lineHeight: 20 },
});
