import { StyleSheet, View } from 'react-native';

import { TavroText } from '../../components';
import { onPrimary } from '../../core/ink';
import { colorsV2 } from '../../core/palette';

const LEFT_OF_POINT = 85;
const ABOVE_POINT = 60;
const ARROW = 8;

interface ToolTipMarkersProps {
  display?: unknown;
  /** The point of the screen that the bubble tells of. */
  xAsix: number;
  yAsix: number;
  text?: string;
}

/** A bubble with a line of text that points down at a place on a map. */
export function ToolTipMarkers({ display, xAsix, yAsix, text }: ToolTipMarkersProps) {
  if (!display) return null;
  const { primary } = colorsV2();
  return (
    <View pointerEvents="none" style={[styles.place, { left: xAsix - LEFT_OF_POINT, top: yAsix - ABOVE_POINT }]}>
      <View style={[styles.bubble, { backgroundColor: primary }]}>
        <TavroText numberOfLines={1} style={styles.text}>
          {text}
        </TavroText>
      </View>
      <View style={[styles.arrow, { borderTopColor: primary }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', zIndex: 300, width: 192 },
  bubble: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: '#ffffff',
    borderRadius: 10,
  },
  text: { fontSize: 12, textAlign: 'center', color: onPrimary },
  arrow: {
    marginLeft: LEFT_OF_POINT - ARROW,
    width: 0,
    borderWidth: ARROW,
    borderBottomWidth: 0,
    borderColor: 'transparent',
  },
});
