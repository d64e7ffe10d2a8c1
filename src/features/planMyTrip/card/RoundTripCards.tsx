import { useEffect, useRef } from 'react';
import {
  ScrollView,
  StyleSheet,
  TouchableOpacity,
  useWindowDimensions,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ViewStyle,
} from 'react-native';

import { SvgMarkup } from '../../../components';
import { hp, TOUCHABLE_SIZE } from '../../../core/sizes';
import { generalIcons } from '../../../icons';
import { useAppDispatch, useAppSelector, type VehicleDetails } from '../../../store';
import { setCurrentIndex } from '../../map/filters/quickFilters';
import { VehicleCardSkeleton } from '../../vehicleCards/blocks/VehicleCardSkeleton';
import { DeparturePicker } from '../form/DeparturePicker';
import { resetsearchA2ASingle } from '../formActions';
import { AvailabilityCard } from './AvailabilityCard';
import { isCarFree } from './isCarFree';
import { OfferCard } from './OfferCard';

/** The arrows to the cars beside the current one. They stand on the same side in every language. */
const arrows = [
  { icon: generalIcons.leftArrow, step: -1, side: { left: 0, alignItems: 'flex-start' } },
  { icon: generalIcons.rightArrow, step: 1, side: { right: 0, alignItems: 'flex-end' } },
] as const;

/** Lets browsers handle sideways swipes only. All others belong to the sheet, which can be pulled down. */
const toTheSide = { touchAction: 'pan-x' } as ViewStyle;

interface RoundTripCardsProps {
  /** The cars are search results, so all of them are free. */
  isOffer?: boolean;
}

/** The cars of a station, one at a time. For each, the server has to be asked anew whether it is free. */
export function RoundTripCards({ isOffer = false }: RoundTripCardsProps) {
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  const cars = useAppSelector(({ v2showResultMapReducer }) => v2showResultMapReducer.cardCarsA2a);
  const current = useAppSelector(({ v2vehicleCard }) => v2vehicleCard.currentIndex);
  const isFree = useAppSelector(isCarFree);
  const offered = useAppSelector(({ v2showResultMapReducer }) => v2showResultMapReducer.resultSearchA2ASingle?.[0]);
  const row = useRef<ScrollView>(null);
  /** The card at which the row has come to rest. */
  const reached = useRef(0);

  useEffect(() => {
    dispatch(resetsearchA2ASingle());
  }, [dispatch, cars, current]);

  const stand = () => row.current?.scrollTo({ x: current * width, animated: false });
  useEffect(() => {
    if (reached.current === current) return;
    reached.current = current;
    stand();
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [current, width]);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // While another page covers this one, the row has no width and no place.
    if (nativeEvent.contentSize.width < cars.length * width) return;
    const index = Math.round(nativeEvent.contentOffset.x / width);
    if (index === reached.current || !cars[index]) return;
    reached.current = index;
    dispatch(setCurrentIndex(index));
  };

  const cardOf = (car: VehicleDetails) => {
    if (isOffer) return <OfferCard item={car} />;
    return offered?.id === car.id ? <OfferCard item={offered} /> : <AvailabilityCard item={car} />;
  };

  return (
    <>
      {!isOffer && <DeparturePicker />}
      {cars.length ? (
        <ScrollView
          ref={row}
          horizontal
          pagingEnabled
          scrollEnabled={cars.length > 1}
          scrollEventThrottle={16}
          showsHorizontalScrollIndicator={false}
          onScroll={follow}
          onContentSizeChange={stand}
          style={toTheSide}
        >
          {cars.map((car) => (
            <View key={car.id} style={[styles.card, { width }]}>
              {cardOf(car)}
            </View>
          ))}
        </ScrollView>
      ) : (
        <VehicleCardSkeleton />
      )}
      {arrows.map(({ icon, step, side }) => {
        const beside = cars[current + step];
        if (!beside || isFree) return null;
        return (
          <TouchableOpacity
            key={step}
            accessibilityRole="button"
            accessibilityLabel={`${beside.meta?.modelName} ${beside.licencePlate}`}
            onPress={() => row.current?.scrollTo({ x: (current + step) * width, animated: true })}
            style={[styles.arrow, side]}
          >
            <SvgMarkup xml={icon()} />
          </TouchableOpacity>
        );
      })}
    </>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1 },
  arrow: {
    position: 'absolute',
    // Stands beside a label and doesn't touch the fields. On low phones the head of the card is lower.
    top: 60 + hp(14.8),
    width: TOUCHABLE_SIZE,
    height: TOUCHABLE_SIZE,
    paddingHorizontal: 4,
    justifyContent: 'center',
  },
});
