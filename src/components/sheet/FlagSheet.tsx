import { BottomSheetView, type BottomSheetBackdropProps, type BottomSheetProps } from '@gorhom/bottom-sheet';
import { useContext, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { InFrontContext, OverPage } from './OverPage';
import { Sheet } from './Sheet';
import { SheetBackdrop } from './SheetBackdrop';

const FirmBackdrop = (props: BottomSheetBackdropProps) => <SheetBackdrop isFirm {...props} />;

interface FlagSheetProps {
  isOpen: boolean;
  backdrop?: BottomSheetProps['backdropComponent'];
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * A sheet that stands as long as a flag of the store says so, as high as its content. Its own buttons lower the flag:
 * neither a pull nor a press beside it closes it. Several screens may draw it, and the one in front shows it.
 */
export function FlagSheet({ isOpen, backdrop = FirmBackdrop, style, children }: FlagSheetProps) {
  const isInFront = useContext(InFrontContext);
  if (!isOpen || !isInFront) return null;
  return (
    <OverPage>
      <Sheet
        index={0}
        enablePanDownToClose={false}
        enableContentPanningGesture={false}
        bottomInset={0}
        backdropComponent={backdrop}
      >
        <BottomSheetView style={style}>{children}</BottomSheetView>
      </Sheet>
    </OverPage>
  );
}
