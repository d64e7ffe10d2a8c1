import { act, fireEvent, screen } from '@testing-library/react-native';

import dayjs from 'dayjs';

import { texts } from '../../../sandbox/texts';
import { isOpen, reservationsOf } from '../../../sandbox/world/reservations';
import { ROUND_TRIP } from '../../../sandbox/world/vehicles';
import { CustomDatePicker } from '../../components';
import { draw } from '../../components/testing';
import { http } from '../../data';
import { LOST, scriptedApp, until } from '../../data/scripted/app';
import { Actions } from '../../navigation/service';
import { getState } from '../../store';
import { dateChange } from './rideLists';
import BookedRideInfo from './screens/BookedRideInfo';
import MyRide from './screens/MyRide';

const DAY = 86_400_000;
const words = texts.en;

const app = scriptedApp();
const { told } = app;

beforeEach(async () => {
  app.configure();
  await app.enter(app.maya);
});

/** Books a car for a few hours, so many days from now. */
const booking = (days: number, index = 0) => {
  const start = app.operator.world.now() + days * DAY;
  return app.ride({ customer: app.maya, vehicle: app.cars(ROUND_TRIP)[index + 40], start, end: start + DAY / 4 });
};

const press = (name: string | RegExp) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
const shown = () => getState().bookedRideInfo;
const settled = () => act(() => until(() => !shown().reservationTimeLoading && !shown().loading));

/** Moves the return by so many hours and saves it. */
function saveReturn(hours: number) {
  press(words.a2a_booked_ride_edit_reserv_btn);
  press(new RegExp(`^${words.a2a_edit_reserv_end_date_text}`));
  const date = dayjs(shown().reservationInfo.endDate).add(hours, 'hour').toDate();
  fireEvent(screen.UNSAFE_getByType(CustomDatePicker), 'dateConfirm', date);
  press(words.a2a_booked_ride_save_reserv_btn);
}

async function moveReturn(hours: number) {
  saveReturn(hours);
  await settled();
}

describe('a booking', () => {
  it('goes back to the times that were saved last when new ones are refused', async () => {
    const ride = booking(5);
    draw(<BookedRideInfo params={{ reservationId: ride.id }} />, app);
    await screen.findByText(words.a2a_booked_ride_edit_reserv_btn);

    const before = ride.end!;
    const cost = shown().reservationInfo.billing?.estimatedCost;
    await moveReturn(2);
    const saved = ride.end!;
    expect(Math.round((saved - before) / 3_600_000)).toBe(2);
    // Two more hours cost more.
    await act(() => until(() => shown().reservationInfo.billing?.estimatedCost !== cost));

    app.operator.fail({ call: 'Update', kind: 'refuse', code: 4449 });
    await moveReturn(3);
    expect(ride.end).toBe(saved);
    const { world } = app.operator;
    expect(world.time(dayjs(shown().reservationInfo.endDate).format('YYYY-MM-DD HH:mm'))).toBe(saved);
    expect(getState().v2showResultMapReducer.preAuthorizationPopupExtend).toBe(false);
    await act(() => until(() => getState().v2showResultMapReducer.preAuthorizationPopupExtend));
  });

  it('tells a change as done when only its answer got lost', async () => {
    const ride = booking(5);
    draw(<BookedRideInfo params={{ reservationId: ride.id }} />, app);
    await screen.findByText(words.a2a_booked_ride_edit_reserv_btn);
    app.operator.fail({ call: 'Update', kind: 'cutAfter' });
    await moveReturn(2);
    await act(() => until(() => told.length > 1));
    expect(told[0]).toBe(LOST);
    expect(told[1]).toContain(words.booked_ride_change_update_reservation_succeed_description);
    expect(shown().isReservationEdited).toBe(false);
  });

  it.each(['delay', 'cutAfter'] as const)('stays open when news of another one come late: %s', async (kind) => {
    const [first, second] = [booking(5), booking(6, 1)];
    draw(<BookedRideInfo params={{ reservationId: first.id }} />, app);
    await screen.findByText(words.a2a_booked_ride_edit_reserv_btn);
    app.operator.fail({ call: 'Update', kind, milliseconds: 300 });
    if (kind === 'cutAfter') app.operator.fail({ call: `/${first.id}/1/Get`, kind: 'delay', milliseconds: 300 });
    saveReturn(2);
    if (kind === 'cutAfter') await act(() => until(() => told.includes(LOST)));
    screen.rerender(<BookedRideInfo params={{ reservationId: second.id }} />);
    const isTold = (text: unknown) => String(text).includes(words.booked_ride_change_update_reservation_succeed_title);
    await act(() => until(() => told.some(isTold)));
    await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
    expect(shown().reservationInfo.id).toBe(second.id);
  });

  it('leaves its customer elsewhere when the end of the booking comes late', async () => {
    const ride = booking(5);
    draw(<BookedRideInfo params={{ reservationId: ride.id }} />, app);
    await screen.findByText(words.a2a_booked_ride_edit_reserv_btn);
    app.operator.fail({ call: 'Cancelv2', kind: 'delay', milliseconds: 300 });
    press(words.a2a_booked_ride_edit_reserv_btn);
    press(words.a2a_booked_ride_cancel_reserv_btn);
    press(words.a2a_edit_reserv_bottomsheet_cancel_btn_confirm);
    Actions.planMyTrip();
    await act(() => until(() => told.length > 1));
    expect(told).toEqual(['planMyTrip', expect.stringContaining(words.a2a_cancel_reserv_success_toast_title)]);
  });

  it.each(['the same one', 'another one'])('may be left for %s while it is changed or cancelled', async (next) => {
    const [ride, other] = [booking(5), booking(6, 1)];
    const open = async ({ id }: typeof ride) => {
      draw(<BookedRideInfo params={{ reservationId: id }} />, app);
      await act(() => until(() => shown().reservationInfo.id === id && !shown().loading));
    };
    const goOn = async () => {
      screen.unmount();
      await open(next === 'another one' ? other : ride);
    };
    const hear = (text: string) => act(() => until(() => told.some((one) => String(one).includes(text))));

    await open(ride);
    app.operator.fail({ call: 'Update', kind: 'delay', milliseconds: 500 });
    saveReturn(2);
    await goOn();
    await hear(words.booked_ride_change_update_reservation_succeed_title);
    const { end } = next === 'another one' ? other : ride;
    await act(() => until(() => shown().reservationInfo.endDate === app.operator.world.date(end!)));

    screen.unmount();
    await open(ride);
    app.operator.fail({ call: 'Cancelv2', kind: 'delay', milliseconds: 500 });
    press(words.a2a_booked_ride_edit_reserv_btn);
    press(words.a2a_booked_ride_cancel_reserv_btn);
    press(words.a2a_edit_reserv_bottomsheet_cancel_btn_confirm);
    await goOn();
    await hear(words.a2a_cancel_reserv_success_toast_title);
    expect(told.includes('only myRidesTabs')).toBe(next === 'the same one');
  });

  it('opens while the page of another one still slides out', async () => {
    const [first, second] = [booking(5), booking(6, 1)];
    const page = ({ id }: typeof first) => <BookedRideInfo key={id} params={{ reservationId: id }} />;
    draw(<>{[page(first)]}</>, app);
    await screen.findByText(words.a2a_booked_ride_edit_reserv_btn);
    screen.rerender(<>{[page(first), page(second)]}</>);
    screen.rerender(<>{[page(second)]}</>);
    await screen.findByText(words.a2a_booked_ride_edit_reserv_btn);
  });

  it('is the one that gets cancelled, whatever comes late about another', async () => {
    const [first, second] = [booking(5), booking(6, 1)];
    app.operator.fail({ call: `/${first.id}/1/Get`, kind: 'delay', milliseconds: 400 });
    draw(<BookedRideInfo params={{ reservationId: first.id }} />, app);
    screen.rerender(<BookedRideInfo params={{ reservationId: second.id }} />);
    await screen.findByText(words.a2a_booked_ride_edit_reserv_btn);
    await act(() => new Promise((resolve) => setTimeout(resolve, 600)));
    press(words.a2a_booked_ride_edit_reserv_btn);
    // The link opens the sheet. Its own button has the same text.
    press(words.a2a_booked_ride_cancel_reserv_btn);
    press(words.a2a_edit_reserv_bottomsheet_cancel_btn_confirm);
    await act(() => until(() => told.includes('only myRidesTabs')));
    expect([first, second].map(isOpen)).toEqual([true, false]);
  });
});

describe('the lists', () => {
  const rows = () => screen.queryAllByTestId(/^ride /).length;
  const list = () => screen.UNSAFE_getByProps({ stickySectionHeadersEnabled: false });

  it('ask for the dates that are chosen while a page is on its way', async () => {
    draw(<MyRide />, app);
    const { startDate, isLoading } = { ...getState().myRides, ...getState().myPastRides };
    act(() => void app.store.dispatch(dateChange(startDate, dayjs().subtract(3, 'month').toDate())));
    const onlyOldOnes = async () => {
      await act(() => until(() => !getState().myPastRides.isLoading));
      const newest = Math.max(...getState().myPastRides.rides.map((ride) => Number(new Date(ride.startDate))));
      return newest < Number(dayjs().subtract(2, 'month'));
    };
    expect([isLoading, await onlyOldOnes()]).toEqual([true, true]);

    // The list keeps to them when it is pulled down.
    act(() => void list().props.refreshControl.props.onRefresh());
    expect([await onlyOldOnes(), app.count('/GetAllReservations')]).toEqual([true, 3]);
  });

  it('join a second page to the month that is shown, and say when it fails', async () => {
    const { world } = app.operator;
    const over = reservationsOf(world, app.maya).filter((one) => !isOpen(one)).length;
    // A ride without a start isn't shown, but it doesn't end the list.
    const odd = http.interceptors.response.use((response) => {
      if (response.config.url?.includes('GetAllReservations')) response.data[1].startDate = null;
      return response;
    });
    draw(<MyRide />, app);
    await act(() => until(() => getState().myPastRides.rides.length));
    http.interceptors.response.eject(odd);
    expect(rows()).toBeGreaterThan(0);
    const months = getState().myPastRides.rides.length;
    expect(months).toBe(15);

    app.operator.fail({ call: 'GetAllReservations', kind: 'refuse', code: 1 });
    await act(async () => list().props.onEndReached());
    await screen.findByText('Your rides could not be loaded.');
    press('Try again');
    await act(() => until(() => getState().myPastRides.rides.length > 15));
    const { rides } = getState().myPastRides;
    expect(rides.length).toBe(Math.min(over, 30));
    const headers = screen.getAllByRole('header').map(({ props }) => props.children);
    expect(new Set(headers).size).toBe(headers.length);
  });
});
