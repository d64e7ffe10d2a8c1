import { LinearGradient } from 'expo-linear-gradient';
import { useMemo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { FadeInUp } from 'react-native-reanimated';

import { isCity } from '../../../core/editions';
import { rentalBlue } from '../../../core/ink';
import { ANIMATION_DURATION } from '../../../core/sizes';
import { moveToTheNextScreen } from '../../../data';
import { useAppDispatch, useAppSelector } from '../../../store';
import { areSameTrips } from '../../trip/sameTrip';
import { HoldTime, RideTime, RoundTripTime } from '../../trip/TripTimes';
import { TUCKED } from '../bannerBox';
import { HeaderStateTitle } from './HeaderStateTitle';
import { tripBanner } from './tripBanner';

const plain = isCity ? '#003B89' : '#171741';

/** Shows the customer's trip while there is one. A press opens its screen. */
export function HeaderState() {
  const dispatch = useAppDispatch();
  const trips = useAppSelector(({ tavroStateManager }) => tavroStateManager.tavroState, areSameTrips);
  const isSeen = useAppSelector(({ navigator }) => !navigator.scene || navigator.scene === 'main');
  const banner = useMemo(() => tripBanner(trips), [trips]);
  if (!banner) return null;
  const { trip, isRoundTrip, isMidTerm, isPending, end, holdEnd, rideStart } = banner;

  return (
    <Animated.View entering={FadeInUp.duration(ANIMATION_DURATION / 3)} style={styles.place}>
      <Pressable
        accessibilityRole="button"
        onPress={() => dispatch(moveToTheNextScreen(trip.routToScreen, trip.scene))}
      >
        <LinearGradient colors={isMidTerm ? rentalBlue : [plain, plain]} style={styles.box}>
          <HeaderStateTitle isPending={isPending} vType={trip.vType} />
          {isRoundTrip && <RoundTripTime end={end} />}
          {!isRoundTrip &&
            (holdEnd ? (
              <HoldTime end={holdEnd} />
            ) : (
              <RideTime key={String(isSeen)} start={rideStart} isSeen={isSeen} />
            ))}
        </LinearGradient>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { marginTop: -TUCKED },
  box: {
    paddingTop: TUCKED + 10,
    paddingBottom: 12,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
  },
});
