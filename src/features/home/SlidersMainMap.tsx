import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useLabels } from '../../components';
import { eventBus } from '../../core/eventBus';
import { hp } from '../../core/sizes';
import type { BottomSheetRef } from '../../navigation/appContext';
import { Actions } from '../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../store';
import { resetA2aCars, setIsMarkerSelected } from '../map/vehicleMap/selectVehicle';
import { A2AVehicleCardSheet } from '../planMyTrip/card/A2AVehicleCardSheet';
import { isCarFree } from '../planMyTrip/card/isCarFree';
import { ReserveA2AButton } from '../planMyTrip/card/ReserveA2AButton';
import { resetsearchA2ASingle } from '../planMyTrip/formActions';
import { traceStep } from '../reports/roadReports';
import { onReservationTapped } from '../reserving/reserve';
import { ReserveButton } from '../vehicleCards/buttons/ReserveButton';
import { CARD_HEIGHT, CARD_WITH_FORM_HEIGHT, OFFER_HEIGHT } from '../vehicleCards/cardHeights';
import { A2BVehicleCardSheet } from '../vehicleCards/sheets/A2BVehicleCardSheet';

const HEADER_BAR = hp(13.8);
const CARD = [CARD_HEIGHT];
const CARD_WITH_FORM = [CARD_WITH_FORM_HEIGHT];
const OFFER = [OFFER_HEIGHT];

interface SlidersMainMapProps {
  bottomSheetRef: BottomSheetRef;
  a2AVehicleCardRef: BottomSheetRef;
}

function useIsOpen(event: 'a2aSliderChange' | 'a2bSliderChange') {
  const [isOpen, setOpen] = useState(false);
  useEffect(
    () =>
      eventBus.on(event, (index) => {
        // On the map of search results other cards are shown.
        const isOnMap = [undefined, 'main'].includes(Actions.currentScene());
        setOpen(Number(index) >= 0 && isOnMap);
      }),
    [event],
  );
  return [isOpen, setOpen] as const;
}

/** The vehicle cards over the map, with the button that belongs to the open one. */
export function SlidersMainMap({ bottomSheetRef, a2AVehicleCardRef }: SlidersMainMapProps) {
  const dispatch = useAppDispatch();
  const label = useLabels();
  const [isOneWayOpen, setOneWayOpen] = useIsOpen('a2bSliderChange');
  const [isRoundTripOpen, setRoundTripOpen] = useIsOpen('a2aSliderChange');
  const isFree = useAppSelector(isCarFree);

  // An open card may cover the filters, but not the header and the banners above them.
  const top = useAppSelector(({ quickFiltersReducer }) => quickFiltersReducer.quickFilterLayoutParms?.y ?? HEADER_BAR);

  // A card that slides away still counts as open: a vehicle that was tapped now would be closed along with it.
  const isOpen = isOneWayOpen || isRoundTripOpen;
  const [isMapCovered, coverMap] = useState(false);
  if (isOpen && !isMapCovered) coverMap(true);

  const oneWayClosed = () => {
    coverMap(false);
    setOneWayOpen(false);
    dispatch(setIsMarkerSelected(false));
  };

  const roundTripClosed = () => {
    coverMap(false);
    setRoundTripOpen(false);
    dispatch(setIsMarkerSelected(false));
    dispatch(resetA2aCars());
    dispatch(resetsearchA2ASingle());
  };

  // The card closes when its vehicle couldn't be loaded, or has just been reserved.
  const isSelected = useAppSelector(({ v2showResultMapReducer }) => v2showResultMapReducer.isMarkerSelected);
  const wasSelected = useRef(isSelected);
  useEffect(() => {
    if (wasSelected.current && !isSelected) {
      bottomSheetRef.current?.collapse();
      a2AVehicleCardRef.current?.collapse();
    }
    wasSelected.current = isSelected;
  }, [isSelected, bottomSheetRef, a2AVehicleCardRef]);

  // A change of the price plan leads back to the vehicle that the old plan didn't allow. It brings its card along.
  const card = useAppSelector(({ v2showResultMapReducer: { isMarkerSelected, cardCars, cardCarsA2a } }) => {
    if (!isMarkerSelected) return undefined;
    if (cardCars) return bottomSheetRef;
    return cardCarsA2a.length ? a2AVehicleCardRef : undefined;
  });
  useEffect(() => {
    if (!isMapCovered) card?.current?.expand(1);
  }, [isMapCovered, card]);

  const reserve = async () => {
    const trace = await dispatch(traceStep('tap_on_reserve_a2b', 'tap on reserve')).catch(() => null);
    await dispatch(onReservationTapped(false, trace));
  };

  const closeCard = () => (isRoundTripOpen ? a2AVehicleCardRef : bottomSheetRef).current?.collapse();

  return (
    <>
      <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        {isMapCovered && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={label('close')}
            onPress={closeCard}
            style={[StyleSheet.absoluteFill, { top }]}
          />
        )}
        <BottomSheetModalProvider>
          <A2BVehicleCardSheet ref={bottomSheetRef} snapPoint={CARD} onUnmountCard={oneWayClosed} />
          <A2AVehicleCardSheet
            ref={a2AVehicleCardRef}
            snapPoint={isFree ? OFFER : CARD_WITH_FORM}
            onUnmountCard={roundTripClosed}
          />
        </BottomSheetModalProvider>
      </View>
      {isOneWayOpen && <ReserveButton onReserveBtnPressed={reserve} />}
      {isRoundTripOpen && <ReserveA2AButton a2AVehicleCardRef={a2AVehicleCardRef} />}
    </>
  );
}
