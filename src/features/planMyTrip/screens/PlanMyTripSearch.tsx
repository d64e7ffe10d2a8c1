import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CustomButton, HorizontalDivider, TavroText, useLanguage, useSide, useTexts } from '../../../components';
import { useNoWayBack } from '../../../components/useNoWayBack';
import { conf } from '../../../core/editions';
import { eventBus } from '../../../core/eventBus';
import { IS_IOS } from '../../../core/rtl';
import { hp } from '../../../core/sizes';
import { sendCustomEvent } from '../../../platform/messaging';
import { getState, useAppDispatch } from '../../../store';
import { HeaderBar } from '../../home/HeaderBar';
import { v2FetchVehiclesAndParkingSpots } from '../../map/vehicleMap/fetchActions';
import { fetchA2ACategories } from '../categories';
import { CategoryCarousel } from '../form/CategoryCarousel';
import { DeparturePicker } from '../form/DeparturePicker';
import { TripWindow } from '../form/TripWindow';
import { keepDepartureAhead, resetLastSearchedPos, resetSearchedLocation } from '../formActions';
import { PlaceField } from '../place/PlaceField';
import { v2searchForCarsAccordingToFilters } from '../search';

/** The language and region of the kinds of cars that were loaded last. */
let loadedFor: string | undefined;

const PLACE = 'place';
const ABOVE_FIELD = 24;
/** The room below the field, so that the first suggestions stay in sight above the keyboard. */
const BELOW_FIELD = 160;
/** The height of the tabs, which lie over the page on iPhones. */
const UNDER_TABS = 100;

/** The search for a round trip: where, when, how long, and with what kind of car. */
export default function PlanMyTripSearch() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const language = useLanguage();
  const { top } = useSafeAreaInsets();
  const form = useRef<KeyboardAwareScrollViewRef>(null);
  const placeTop = useRef(0);
  const [field, setField] = useState<string>();
  const side = useSide();
  useNoWayBack();

  useEffect(() => {
    dispatch(resetSearchedLocation());
    const { mainReducer, v2planMyTripReducer } = getState();
    const wanted = `${language} ${mainReducer.selectedRegion}`;
    if (loadedFor === wanted && v2planMyTripReducer.carsCategoryData.length) return;
    dispatch(fetchA2ACategories()).then((areHere) => {
      if (areHere) loadedFor = wanted;
    }, console.warn);
  }, [dispatch, language]);

  useEffect(() => {
    eventBus.emit('hideBottomNavigationListener', false);
    const { db, admin } = getState();
    if (db.user && admin.settings?.searchaA2aBrazeEvent) sendCustomEvent('search_a2a');
    return () => {
      dispatch(resetLastSearchedPos());
      // The home map has gone there. One that opens anew later shows the customer.
      dispatch(resetSearchedLocation());
      dispatch(v2FetchVehiclesAndParkingSpots());
    };
  }, [dispatch]);

  const focusPlace = () => {
    setField(PLACE);
    form.current?.scrollTo({ y: placeTop.current - ABOVE_FIELD, animated: true });
  };
  const focusTime = (touched: string) => {
    Keyboard.dismiss();
    setField(touched);
  };
  const search = () => {
    dispatch(keepDepartureAhead());
    dispatch(v2searchForCarsAccordingToFilters());
  };

  return (
    <>
      <View style={[styles.header, { paddingTop: top, backgroundColor: conf.colors.primary }]}>
        <HeaderBar displayBack />
      </View>
      <KeyboardAwareScrollView
        ref={form}
        keyboardShouldPersistTaps="handled"
        bottomOffset={BELOW_FIELD}
        contentContainerStyle={styles.form}
      >
        <View style={styles.block}>
          <TavroText
            accessibilityRole="header"
            fontWeight="600"
            style={[styles.title, { color: conf.colors.textColor }]}
          >
            {text('plan_my_trip_pickup_and_return_title')}
          </TavroText>
          <TavroText style={[styles.subtitle, { color: conf.colors.textColor }]}>
            {text(
              'plan_my_trip_pickup_and_return_subtitle',
              'צריכים רכב לזמן ארוך? השכרה לזמנים ארוכים במחירים משתלמים במספר נקודות בעיר.',
            )}
          </TavroText>
        </View>
        <View
          onLayout={({ nativeEvent }) => {
            placeTop.current = nativeEvent.layout.y;
          }}
          style={styles.block}
        >
          <TavroText fontWeight="600" style={side}>
            {text('plan_my_trip_set_location')}
          </TavroText>
          <PlaceField isFocused={field === PLACE} onFocus={focusPlace} />
          <TavroText style={[styles.small, side]}>{text('plan_my_trip_set_location_explenation')}</TavroText>
          <HorizontalDivider />
          <TripWindow focus={{ field, onFocus: focusTime }} />
          <DeparturePicker />
          <HorizontalDivider />
        </View>
        <CategoryCarousel />
      </KeyboardAwareScrollView>
      <View style={[styles.foot, IS_IOS && { paddingBottom: UNDER_TABS }]}>
        <CustomButton onPress={search}>{text('plan_my_trip_a2a_main_button', 'Search')}</CustomButton>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    height: hp(13.8),
    justifyContent: 'center',
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
  },
  block: { paddingHorizontal: 24, paddingTop: 16, paddingBottom: 8, gap: 10 },
  title: { fontSize: 18, lineHeight: 26, textAlign: 'center' },
  subtitle: { lineHeight: 19, textAlign: 'center' },
  small: { fontSize: 12, opacity: 0.7 },
  form: { paddingBottom: 16 },
  foot: { paddingHorizontal: 24, paddingVertical: 12 },
});
