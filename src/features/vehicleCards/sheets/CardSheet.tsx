import { BottomSheetModal, useBottomSheetModal, useBottomSheetTimingConfigs } from '@gorhom/bottom-sheet';
import { useEffect, useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { sheetDefaults } from '../../../components/sheet/Sheet';
import { eventBus } from '../../../core/eventBus';
import { hp } from '../../../core/sizes';
import type { BottomSheetHandle } from '../../../navigation/appContext';
import { VehicleCardDistance } from '../blocks/VehicleCardDistance';
import { CARD_SLIDE } from '../motion';

const CLOSED = -1;
const OFF_COURSE: [number, number] = [-10, 10];

export interface CardSheetProps {
  ref?: Ref<BottomSheetHandle>;
  /** The one height at which the sheet opens. */
  snapPoint: number[];
  /** Also runs when the sheet goes away with its screen. */
  onUnmountCard: () => void;
}

interface Props extends CardSheetProps {
  /** Tells the others whether the sheet is open. */
  event: 'a2aSliderChange' | 'a2bSliderChange';
  children: ReactNode;
}

/** A sheet for vehicle cards. One that closes takes all others of the map with it. */
export function CardSheet({ ref, event, snapPoint, onUnmountCard, children }: Props) {
  const sheet = useRef<BottomSheetModal>(null);
  const { dismissAll } = useBottomSheetModal();
  const motion = useBottomSheetTimingConfigs({ duration: CARD_SLIDE });

  // Closed before it has begun to move, the library's sheet never opens again: such a wish waits until it stands.
  const isThere = useRef(false);
  const isWanted = useRef(false);
  useImperativeHandle(ref, () => ({
    expand() {
      isWanted.current = true;
      sheet.current?.present();
    },
    collapse() {
      isWanted.current = false;
      if (isThere.current) sheet.current?.dismiss();
    },
  }));

  // Others move along with the sheet, so they hear where it goes before it is there.
  const heading = useRef(CLOSED);
  const changed = (index: number) => {
    if (index === heading.current) return;
    heading.current = index;
    eventBus.emit(event, index);
    eventBus.emit('hideBottomNavigationListener', index > CLOSED);
  };
  // Taken away with its page, the sheet doesn't tell of its end by itself.
  const leave = useRef(() => {});
  useEffect(() => {
    leave.current = () => {
      changed(CLOSED);
      onUnmountCard();
    };
  });
  useEffect(() => () => leave.current(), []);

  const closed = () => {
    isThere.current = false;
    changed(CLOSED);
    onUnmountCard();
    dismissAll();
  };

  return (
    <BottomSheetModal
      {...sheetDefaults}
      ref={sheet}
      snapPoints={snapPoint}
      enableDynamicSizing={false}
      enablePanDownToClose
      // A move to the side is for the cards.
      activeOffsetY={OFF_COURSE}
      failOffsetX={OFF_COURSE}
      backgroundComponent={null}
      animationConfigs={motion}
      onAnimate={(_, index) => {
        isThere.current = true;
        changed(index);
      }}
      onChange={(index) => {
        changed(index);
        if (index > CLOSED && !isWanted.current) sheet.current?.dismiss();
      }}
      onDismiss={closed}
    >
      <View style={{ height: snapPoint[0] }}>
        <VehicleCardDistance />
        <View style={styles.card}>{children}</View>
      </View>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({ card: { flex: 1, marginTop: hp(1.5) } });
