import { StyleSheet, View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { conf } from '../../../core/editions';
import { ANIMATION_DURATION, hp } from '../../../core/sizes';
import { useAppDispatch, useAppSelector } from '../../../store';
import { hideBottomNavigation } from '../../session';
import { saveQuickFilterLayoutParms } from '../selection/quickFilters';
import { HeaderBar } from './HeaderBar';
import { JoinAndLoginBanner } from './JoinAndLoginBanner';
import { QuickFilters } from './QuickFilters';
import { HeaderState } from './ride/HeaderState';
import { tripBanner } from './ride/tripBanner';
import { UpdateLicenseBanner } from './UpdateLicenseBanner';
import { VehicleCardHeader } from './VehicleCardHeader';

/** Makes room for a banner as fast as that comes in. */
const makingRoom = LinearTransition.duration(ANIMATION_DURATION / 3);

/** All that hangs from the top edge over the map. What lies between its parts belongs to the map. */
export function HeaderMain() {
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const isReplaced = useAppSelector(({ mainReducer }) => mainReducer.hideBottomNavigation);
  const isGuest = useAppSelector(({ db }) => !db.user);
  const hasTrip = useAppSelector(({ tavroStateManager }) => !!tripBanner(tavroStateManager.tavroState));
  const isLicenceEnding = useAppSelector(({ db }) => !!db.user?.drivingSettings?.driverLicenseInTimeRangeExpire);
  const hasFilters = useAppSelector(
    ({ admin, quickFiltersReducer }) =>
      Object.keys(quickFiltersReducer.filters).length > (admin.settings?.displayQuickFilterNumber ?? 0),
  );

  if (isReplaced) {
    return (
      <View style={styles.top}>
        <VehicleCardHeader onBackPress={() => dispatch(hideBottomNavigation(false))} />
      </View>
    );
  }
  return (
    <View pointerEvents="box-none" style={styles.top}>
      <View style={[styles.bar, { paddingTop: insets.top }]}>
        <HeaderBar />
      </View>
      {isGuest ? <JoinAndLoginBanner /> : hasTrip && <HeaderState />}
      {isLicenceEnding && <UpdateLicenseBanner />}
      {hasFilters && (
        <Animated.View
          layout={makingRoom}
          pointerEvents="box-none"
          onLayout={({ nativeEvent }) => dispatch(saveQuickFilterLayoutParms(nativeEvent.layout))}
          style={styles.filters}
        >
          <QuickFilters />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0, right: 0 },
  bar: {
    zIndex: 1,
    height: hp(13.8),
    justifyContent: 'center',
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: conf.colors.primary,
  },
  filters: { height: 60, alignItems: 'center', justifyContent: 'center' },
});
