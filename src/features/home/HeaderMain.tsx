import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { conf, isCity } from '../../core/editions';
import { ANIMATION_DURATION, hp } from '../../core/sizes';
import { A2B_FLOW_ID } from '../../data';
import { hideBottomNavigation } from '../../navigation/service/hideBottomNavigation';
import { platformName } from '../../platform/device';
import { useAppDispatch, useAppSelector } from '../../store';
import { SearchAddressQrl } from '../map/address/SearchAddressQrl';
import { QuickFilters } from '../map/filters/QuickFilterBar';
import { saveQuickFilterLayoutParms } from '../map/filters/quickFilters';
import { HeaderBar } from './HeaderBar';
import { JoinAndLoginBanner } from './JoinAndLoginBanner';
import { HeaderState } from './ride/HeaderState';
import { UpdateLicenseBanner } from './UpdateLicenseBanner';
import { VehicleCardHeader } from './VehicleCardHeader';

/** Moves the other parts as fast as a banner slides in. */
const makingRoom = LinearTransition.duration(ANIMATION_DURATION / 3);

const FILTERS_HEIGHT = 60;

/**
 * The least height of a window where all banners fit above an open card. In lower ones there is only room for the
 * vehicle's pin between header and card.
 */
const ROOMY = { customer: 790, guest: 930 };
const IS_ANDROID = platformName === 'android';

/** All that hangs from the top edge over the map. Touches between its parts reach the map. */
export function HeaderMain() {
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const isReplaced = useAppSelector(({ mainReducer }) => mainReducer.hideBottomNavigation);
  const isGuest = useAppSelector(({ db }) => !db.user);
  const isLicenceEnding = useAppSelector(({ db }) => !!db.user?.drivingSettings?.driverLicenseInTimeRangeExpire);
  const hasFilters = useAppSelector(
    ({ admin, quickFiltersReducer }) =>
      Object.keys(quickFiltersReducer.filters).length > (admin.settings?.displayQuickFilterNumber ?? 0),
  );
  const isTight = hp(100) < ROOMY[isGuest ? 'guest' : 'customer'];
  const hasRoom = useAppSelector(({ v2showResultMapReducer }) => !isTight || !v2showResultMapReducer.isMarkerSelected);

  const hasAddressSearch = useAppSelector(
    ({ tavroStateManager, v2showResultMapReducer }) =>
      isCity &&
      !tavroStateManager.tavroState.some(({ projectId }) => projectId === A2B_FLOW_ID) &&
      !(IS_ANDROID && v2showResultMapReducer.isMarkerSelected),
  );

  if (isReplaced) {
    return (
      <View style={styles.top}>
        <VehicleCardHeader onBackPress={() => dispatch(hideBottomNavigation(false))} />
      </View>
    );
  }

  // Browsers don't report that the row has moved, but they report a new size of the box around it.
  const keepFilterPlace = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (!hasFilters) return;
    const { x, width, height } = layout;
    dispatch(saveQuickFilterLayoutParms({ x, y: height - FILTERS_HEIGHT, width, height: FILTERS_HEIGHT }));
  };

  return (
    <View pointerEvents="box-none" style={styles.top}>
      <View pointerEvents="box-none" onLayout={keepFilterPlace}>
        <View style={[styles.bar, { paddingTop: insets.top }]}>
          <HeaderBar />
        </View>
        {isGuest ? hasRoom && <JoinAndLoginBanner /> : <HeaderState />}
        {isLicenceEnding && <UpdateLicenseBanner />}
        {hasFilters && (
          <Animated.View layout={makingRoom} pointerEvents="box-none" style={styles.filters}>
            {hasRoom && <QuickFilters />}
          </Animated.View>
        )}
      </View>
      {hasAddressSearch && <SearchAddressQrl />}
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
  filters: { height: FILTERS_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
