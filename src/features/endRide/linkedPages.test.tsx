import { act, fireEvent, screen } from '@testing-library/react-native';

import { reviews } from '../../../sandbox/calls/afterRide';
import { texts } from '../../../sandbox/texts';
import { fleet, ONE_WAY } from '../../../sandbox/world/vehicles';
import { draw, onRoute } from '../../components/testing';
import { setColorsV2 } from '../../core/palette';
import { LOST, scriptedApp, until } from '../../data/scripted/app';
import { TavroStateRepository } from '../../data/tripState/tavroStateRepository';
import { dispatch, TripFlowActionTypes } from '../../store';
import BeforeYouLeave from './screens/BeforeYouLeave';
import ReviewRide from './screens/ReviewRide';

const words = texts.en;
/** How long a button ignores a second press. */
const QUICK_PRESSES = 350;

const app = scriptedApp();
beforeEach(async () => {
  setColorsV2();
  app.configure();
  await app.enter(app.maya);
});

const pollOnce = async () =>
  dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload: await TavroStateRepository.get(1) });

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

it.each([
  [1, 'Doors', 'endRideA2BCars'],
  [2, words.before_you_leave_return_helmet, 'endRideMoped'],
  [3, undefined, undefined],
])('reminds the customer of what to look after in a vehicle of type %i', async (vType, item, ending) => {
  const vehicle = fleet(app.operator.world).vehicles.find((one) => one.vType === vType && one.project === ONE_WAY)!;
  const ride = app.ride({ customer: app.maya, vehicle, stage: 'driving', paidSince: Date.now() });
  await pollOnce();
  draw(onRoute('beforeYouLeave', BeforeYouLeave), app);
  if (item) {
    expect(screen.getByText(item)).toBeVisible();
    press(words.before_you_leave_popup_end_ride_bt);
    expect(app.told).toEqual([ending]);
    ride.stage = 'ended';
    await act(pollOnce);
  }
  expect(app.told.at(-1)).toBe('only main');
});

it('sends stars and words once there are stars, and keeps them when they get lost', async () => {
  const ride = app.ride({ customer: app.maya, stage: 'ended' });
  draw(<ReviewRide params={{ reservationId: ride.id, projectId: ONE_WAY }} />, app);
  const send = () => press(words.review_ride_submit);
  fireEvent.changeText(screen.getByPlaceholderText(words.review_ride_description_placeholder), 'Lovely');
  send();
  expect(app.count('/Review')).toBe(0);

  fireEvent.press(screen.getByRole('radio', { name: '4 stars' }));
  app.operator.fail({ call: 'Review', kind: 'cutBefore' });
  send();
  await act(() => until(() => app.told.length));
  expect(app.told).toEqual([LOST]);
  expect(screen.getByDisplayValue('Lovely')).toBeVisible();
  await act(() => new Promise((resolve) => setTimeout(resolve, QUICK_PRESSES)));
  send();
  await act(() => until(() => app.told.length > 1));
  expect(app.told.at(-1)).toBe('only main');
  expect(reviews(app.operator.world)).toEqual([expect.objectContaining({ rate: 4, description: 'Lovely' })]);
});
