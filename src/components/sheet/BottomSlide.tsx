import type BottomSheet from '@gorhom/bottom-sheet';
import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import { useContext, useEffect, useImperativeHandle, useMemo, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { onBack } from '../../platform/backHandler';
import { InFrontContext, OverPage } from './OverPage';
import { Sheet } from './Sheet';
import { SheetBackdrop } from './SheetBackdrop';

const CLOSED = -1;
const halfScreen = ['25%', '50%'];

/**
 * The library's sheet ignores all requests until it has measured the page, so the first one is repeated until the sheet
 * moves.
 */
const ASK_EVERY = 100;

export interface BottomSlideHandle {
  /** The snap point that the sheet reported last; -1 is closed. */
  getIndex(): number;
  /** Opens the sheet at a snap point; without one, or with the lowest, at the highest. */
  expand(index?: number | null): void;
  collapse(): void;
  close(): void;
}

interface BottomSlideProps {
  ref?: Ref<BottomSlideHandle>;
  content?: ReactNode;
  /** Lowest first: shares of the screen height, such as "26%", or heights in points. */
  snapPointss?: (string | number)[];
  /** Runs when the sheet comes to its lowest point or closes. */
  fadeIn?: () => void;
  /** Dims the page, which can't be used while the sheet is open. */
  hasBackdrop?: boolean;
  /** With true the phone's back button leaves the page at once, since the sheet is a part of it. */
  isPart?: boolean;
  handleComponent?: BottomSheetProps['handleComponent'];
  backgroundComponent?: BottomSheetProps['backgroundComponent'];
}

/** A sheet that starts closed, opens on request and closes when it is dragged down. */
export function BottomSlide({
  ref,
  content,
  snapPointss = halfScreen,
  fadeIn,
  hasBackdrop = false,
  isPart = false,
  handleComponent = null,
  backgroundComponent,
}: BottomSlideProps) {
  const sheet = useRef<BottomSheet>(null);
  const reported = useRef(0);
  const hasMoved = useRef(false);
  const asking = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(asking.current), []);
  const [isClosed, setClosed] = useState(true);
  const [isCovering, cover] = useState(false);
  const snapPoints = useMemo(() => snapPointss, [snapPointss]);

  const isInFront = useContext(InFrontContext);
  const isClosedByBack = isCovering && isInFront && !isPart;
  useEffect(() => {
    if (!isClosedByBack) return undefined;
    return onBack(() => {
      // The next press is for the page, wherever the sheet is by then.
      cover(false);
      clearTimeout(asking.current);
      sheet.current?.close();
      return true;
    });
  }, [isClosedByBack]);

  useImperativeHandle(ref, () => {
    const close = () => {
      clearTimeout(asking.current);
      sheet.current?.close();
    };
    const open = (index?: number | null) => {
      clearTimeout(asking.current);
      if (index) sheet.current?.snapToIndex(Math.min(index, snapPoints.length - 1));
      else sheet.current?.expand();
      if (!hasMoved.current) asking.current = setTimeout(open, ASK_EVERY, index);
    };
    return {
      getIndex: () => reported.current,
      expand(index) {
        setClosed(false);
        // The library doesn't tell when a sheet that slides out turns back.
        if (hasMoved.current) cover(true);
        open(index);
      },
      collapse: close,
      close,
    };
  }, [snapPoints]);

  const slide = (
    <Sheet
      ref={sheet}
      index={CLOSED}
      snapPoints={snapPoints}
      enablePanDownToClose
      enableHandlePanningGesture={false}
      // While the sheet is closed, a window that grows would be dimmed: a keyboard that leaves, a phone that unfolds.
      backdropComponent={hasBackdrop && !isClosed ? SheetBackdrop : undefined}
      handleComponent={handleComponent}
      backgroundComponent={backgroundComponent}
      containerStyle={isClosed && styles.hidden}
      onAnimate={(_, index) => {
        hasMoved.current = true;
        cover(index > CLOSED);
      }}
      onChange={(index) => {
        reported.current = index;
        if (index === 0) fadeIn?.();
      }}
      // The library reports no change when a sheet is closed while it still slides in.
      onClose={() => {
        reported.current = CLOSED;
        setClosed(true);
        cover(false);
        fadeIn?.();
      }}
    >
      <View style={isClosed ? styles.gone : styles.fill}>{content}</View>
    </Sheet>
  );
  return hasBackdrop ? <OverPage isCovering={isCovering}>{slide}</OverPage> : slide;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  /** Keeps a closed sheet from screen readers and the keyboard. */
  gone: { display: 'none' },
  // A closed sheet would stand right below the edge, where a growing screen shows it. Moved far up, it can't be
  // scrolled to in browsers.
  hidden: { transform: [{ translateY: -10_000 }] },
});
