import { act, fireEvent, screen } from '@testing-library/react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { createRef } from 'react';
import { Dimensions, ScrollView, Text } from 'react-native';

import { texts } from '../../../sandbox/texts';
import { ROUND_TRIP } from '../../../sandbox/world/vehicles';
import { draw } from '../../components/testing';
import { ScriptedApp } from '../../data/scripted/app';
import { Actions } from '../../navigation/service';
import {
  DbActionTypes,
  dispatch,
  getState,
  MapActionTypes as Map,
  UserLocationActionTypes,
  type VehicleDetails,
} from '../../store';
import { setCurrentIndex } from '../map/filters/quickFilters';
import { ReserveA2AButton } from '../planMyTrip/card/ReserveA2AButton';
import { RoundTripCards } from '../planMyTrip/card/RoundTripCards';
import { resetsearchA2ASingle } from '../planMyTrip/formActions';
import { VehicleCardDetailsBox } from './blocks/VehicleCardDetailsBox';
import { VehicleCardDistance } from './blocks/VehicleCardDistance';
import { VehicleCardSlider } from './VehicleCardSlider';

const car: VehicleDetails = {
  id: 7,
  tavroType: 5,
  vType: 1,
  licencePlate: '12-345-67',
  remainingKM: 120,
  location: { latitude: 32.07, longitude: 34.78, address: 'Heron Road 24' },
  meta: { manufacturer: 'Lumo', modelName: 'One' },
  pricing: {
    minimumPrice: '₪15',
    minimumPriceDescription: 'at least',
    ratePrice: '₪2',
    ratePriceDescription: 'a minute',
  },
  pricingDetails: {
    a2ARates: { hour: { item1: 'An hour', item2: '₪16' } },
    a2BRates: { minute: { item1: 'A minute', item2: '₪2' }, hidden: { item1: 'Fuel', item2: '' } },
  },
};

const show = (...cars: VehicleDetails[]) =>
  act(() => void dispatch({ type: Map.FETCH_MARKER_SELECTED_CARS_SUCCESS, payload: cars }));
const showStation = (...cars: VehicleDetails[]) =>
  act(() => void dispatch({ type: Map.FETCH_MARKER_SELECTED_CARS_SUCCESS_A2A, payload: cars }));

const shown = () => screen.queryAllByText(/./).map(({ props }) => [props.children].flat().filter(Boolean).join(''));

afterEach(() => jest.restoreAllMocks());

it.each([
  ['en', {}, ['Lumo One', '12-345-67', '120 KM', texts.en.vehicle_card_location_location, 'Heron Road 24']],
  ['he', { nickName: 'Olive' }, ['12-345-67 (Olive)', '120 ק"מ']],
  ['en', { remainingKM: 0, location: { ...car.location, address: '' } }, ['Lumo One', '12-345-67', '₪15']],
  ['en', { tavroType: 1 }, ['Lumo One', '12-345-67', texts.en.vehicle_card_location_location]],
] as const)('a card tells in %s, with %j', (language, changes, expected) => {
  const opened = jest.spyOn(Actions, 'navigateTo').mockImplementation();
  draw(<VehicleCardSlider />, { language, translations: texts[language] });
  expect(shown()).toEqual([]);
  const item = { ...car, ...changes } as VehicleDetails;
  show(item);
  expect(shown().filter((text) => expected.includes(text as never))).toEqual(expected);
  expect(shown().some((text) => /KM|ק"מ/.test(text))).toBe(item.remainingKM === 120 && item.tavroType === 5);
  fireEvent.press(screen.getByRole('link', { name: texts[language].vehicle_card_full_pricing_btn }));
  expect(opened).toHaveBeenCalledWith('fullPricing', { item });
});

it('tells the way to the car on the card, rounded up to a metre', () => {
  draw(<VehicleCardDistance />);
  const stand = (lat: number) =>
    act(() => void dispatch({ type: UserLocationActionTypes.USER_LOCATION_CHANGE, payload: { lat, lng: 34.78 } }));
  expect(shown()).toEqual([]);
  stand(32.07);
  showStation(car, { ...car, location: { latitude: 32.08, longitude: 34.78 } });
  expect(shown()).toEqual([' 0 m']);
  act(() => void dispatch(setCurrentIndex(1)));
  expect(shown()).toEqual([' 1112 m']);
  show({ ...car, location: { latitude: 32.07011, longitude: 34.78 } });
  expect(shown()).toEqual([' 13 m']);
  show({ ...car, location: undefined });
  expect(shown()).toEqual([]);
});

it.each([
  ['A minute', 5, 0, true],
  ['An hour', undefined, 0, true],
  ['A minute', 5, 10_000, false],
])('lists %s for project %s, with more below when the window is tall enough', (row, tavroType, tall, hasMore) => {
  draw(
    <VehicleCardDetailsBox item={{ ...car, tavroType } as VehicleDetails}>
      <Text>More</Text>
    </VehicleCardDetailsBox>,
  );
  const settings = { scrollAssetCardDetails: tall };
  act(
    () => void dispatch({ type: DbActionTypes.ADMIN_INIT_SUCCESSFULLY, payload: { translations: texts.en, settings } }),
  );
  const [title, ...rows] = shown();
  expect([title, rows[0], rows.length]).toEqual([texts.en.vehicle_card_fee_box_details_pricing, row, hasMore ? 3 : 2]);

  // The fade over a low window goes where the list ends.
  const fades = () => screen.UNSAFE_queryAllByType(LinearGradient).length;
  const scrollTo = (y: number) =>
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
      nativeEvent: { layoutMeasurement: { height: 100 }, contentOffset: { y }, contentSize: { height: 300 } },
    });
  const seen = [fades()];
  for (const y of [190, 189]) {
    scrollTo(y);
    seen.push(fades());
  }
  expect(seen).toEqual(hasMore ? [0, 0, 0] : [1, 0, 1]);
});

it('forgets that a car is free when the next one of its station comes', () => {
  draw(<RoundTripCards />, { translations: texts.en });
  showStation(car, { ...car, id: 8 });
  act(() => void dispatch({ type: Map.RESULT_SEARCH_A2A_SINGLE, resultSearchA2ASingle: [car] }));
  const { width } = Dimensions.get('window');
  const swipeTo = (x: number) =>
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
      nativeEvent: { contentOffset: { x }, contentSize: { width: 2 * width } },
    });
  const seen = [0.4, 0.6, 1.2].map((cards) => {
    swipeTo(cards * width);
    const { v2vehicleCard, v2showResultMapReducer } = getState();
    return [v2vehicleCard.currentIndex, !!v2showResultMapReducer.resultSearchA2ASingle];
  });
  expect(seen).toEqual([
    [0, true],
    [1, false],
    [1, false],
  ]);
});

it('asks once whether a round-trip car is free, then offers to reserve it', async () => {
  const app = await ScriptedApp.start();
  draw(<ReserveA2AButton a2AVehicleCardRef={createRef()} />, { translations: texts.en });
  const button = (name: string) => screen.getByRole('button', { name });
  act(() => void dispatch(resetsearchA2ASingle()));
  act(() => void dispatch({ type: Map.SYNC_TIME }));
  expect(button(texts.en.check_availability)).toBeDisabled();

  showStation({ ...car, id: app.cars(ROUND_TRIP)[0].id, tavroType: ROUND_TRIP });
  fireEvent.press(button(texts.en.check_availability));
  fireEvent.press(button(texts.en.check_availability));
  await screen.findByRole('button', { name: texts.en.reserve_button });
  expect(app.count('/SearchA2ASingle')).toBe(1);
  expect(button(texts.en.reserve_button)).toBeEnabled();
  await app.close();
});
