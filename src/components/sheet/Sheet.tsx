import BottomSheet, { type BottomSheetBackgroundProps, type BottomSheetProps } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

/** The library's own tells screen readers of a slider. */
const Ground = ({ style }: BottomSheetBackgroundProps) => <View style={[style, styles.ground]} />;

/** What all sheets of the app have in common. */
export const sheetDefaults = {
  handleComponent: null,
  // Else a screen reader takes the whole sheet for one thing.
  accessible: null,
  accessibilityRole: null,
  accessibilityLabel: null,
  // Else a sheet that a keyboard has lifted stays up there.
  keyboardBlurBehavior: 'restore',
} as const;

/** The library's sheet as the app wants it. Without snap points it is as high as its content. */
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
