import { act, fireEvent, screen } from '@testing-library/react-native';

import { texts } from '../../../../sandbox/texts';
import { ROUND_TRIP } from '../../../../sandbox/world/vehicles';
import { draw } from '../../../components/testing';
import { setColorsV2 } from '../../../core/palette';
import { scriptedApp } from '../../../data/scripted/app';
import { scripted } from '../../../platform/scripted';
import BookedRideInfo from '../../myRides/screens/BookedRideInfo';
import ParkingInfo from './ParkingInfo';

const words = texts.en;
const HOUR = 3_600_000;

const app = scriptedApp();
beforeEach(() => setColorsV2());

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const photos = () => screen.queryAllByRole('button', { name: /^Photo/ });

it('shows the parking of a booked car with its photos, and leads there', async () => {
  app.configure();
  await app.enter(app.maya);
  const vehicle = app.cars(ROUND_TRIP)[40];
  const { latitude, longitude } = vehicle;
  const start = app.operator.world.now() + 24 * HOUR;
  const ride = app.ride({ customer: app.maya, vehicle, start, end: start + 4 * HOUR });
  draw(<BookedRideInfo params={{ reservationId: ride.id }} />, app);
  fireEvent.press(await screen.findByRole('link'));
  const [route, params] = app.told.at(-1) as [string, object];
  expect(route).toBe('parkingInfo');

  draw(<ParkingInfo params={params} />, app);
  expect(screen.getByText(/^Level -1/)).toHaveTextContent(new RegExp(words.direction_to_car_popup_description));
  fireEvent.press(photos()[1]);
  expect(screen.getByText('2/2')).toBeVisible();
  press('Close');
  expect(screen.queryByText('2/2')).toBeNull();
  await act(async () => press(words.parking_info_navigate_button));
  expect(scripted.opened.at(-1)).toContain(`geo:${latitude},${longitude}`);
});

it('does without what the operator leaves out', () => {
  const translations = words;
  const parkingImages = ['http://photos/1.jpg'];
  const params = { locationDescription: 'Behind the house', parkingImages };
  const { rerender } = draw(<ParkingInfo params={params} />, { translations });
  expect(screen.getByText('Behind the house')).toBeVisible();
  fireEvent.press(photos()[0]);
  expect(screen.queryByText('1/1')).toBeNull();

  rerender(<ParkingInfo params={{ parkingImages: null }} />);
  expect(screen.getByText(words.a2a_no_parking_information_text)).toBeVisible();
  expect(screen.getByRole('button', { name: words.parking_info_navigate_button })).toBeDisabled();
});
