import BottomSheet, { type BottomSheetBackgroundProps, type BottomSheetProps } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReduceMotion } from 'react-native-reanimated';

/** The ground of a sheet. The library's own makes screen readers speak of a slider. */
const Ground = ({ style }: BottomSheetBackgroundProps) => <View style={[style, styles.ground]} />;

/** The properties that all sheets of the app share. */
export const sheetDefaults = {
  handleComponent: null,
  // Otherwise a screen reader takes the whole sheet for one element.
  accessible: null,
  accessibilityRole: null,
  accessibilityLabel: null,
  // Otherwise a sheet that the keyboard has lifted stays up there.
  keyboardBlurBehavior: 'restore',
  // On a phone that shows no movements the library wouldn't tell that a sheet opens: a card couldn't be closed again.
  overrideReduceMotion: ReduceMotion.Never,
} as const;

/** The library's sheet, set up for this app. Without snap points it is as high as its content. */
export const Sheet = ({
  ref,
  backgroundComponent = Ground,
  ...props
}: BottomSheetProps & { ref?: Ref<BottomSheet> }) => (
  <BottomSheet
    ref={ref}
    enableDynamicSizing={!props.snapPoints}
    {...sheetDefaults}
    backgroundComponent={backgroundComponent}
    {...props}
  />
);

const styles = StyleSheet.create({ ground: { borderRadius: 15, backgroundColor: 'white' } });
