import dayjs from 'dayjs';
import { useLayoutEffect, useRef, useState } from 'react';

import { SceneHeader, useTexts } from '../../../components';
import { BottomSlide, type BottomSlideHandle } from '../../../components/sheet/BottomSlide';
import { getCurrent } from '../../../core/clock';
import { isCity } from '../../../core/editions';
import { hp } from '../../../core/sizes';
import type { ReservationSummary } from '../../../data';
import { Actions } from '../../../navigation/service';
import { getState, useAppDispatch } from '../../../store';
import { DatesFilter, type DateRange } from '../list/DatesFilter';
import { RideList } from '../list/RideList';
import { Tabs } from '../list/Tabs';
import { dateChange, initMyRidesScreen, selectedScreenChanged, updateCurrentEndDateTime } from '../rideLists';

const lists = ['past', 'booked'] as const;
const FILTER_HEIGHTS = [hp(20), Math.max(hp(40), 264)];

function openPast({ id, projectType }: ReservationSummary) {
  const currencyCode = getState().admin.settings?.currency?.symbol ?? '';
  Actions.navigateTo('pastRideInfo', { rideId: id, currencyCode, projectType });
}

/** Opens a booking. When its trip is about to begin, the trip's own screen opens. */
function openBooked({ id, projectType }: ReservationSummary) {
  const { tavroState } = getState().tavroStateManager;
  const trip = tavroState.find(({ reservationId }) => reservationId === id);
  if (trip && typeof trip.scene === 'string') trip.routToScreen?.(trip.scene);
  else Actions.bookedRideInfo({ projectId: projectType, reservationId: id });
}

interface MyRideParams {
  /** Whether the side menu opened the page. Then the menu opens again when the customer goes back. */
  gotFromMenu?: boolean;
}

/** The customer's past and booked rides, in two lists. */
export default function MyRide({ params }: { params?: MyRideParams }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const filter = useRef<BottomSlideHandle>(null);
  const [selected, select] = useState(0);

  // Runs before the lists ask for their first page.
  useLayoutEffect(() => {
    dispatch(initMyRidesScreen());
    dispatch(updateCurrentEndDateTime());
  }, [dispatch]);

  const choose = (index: number) => {
    if (index) filter.current?.close();
    dispatch(selectedScreenChanged(index));
    select(index);
  };
  const back = () => {
    Actions.main({ type: 'reset' });
    if (params?.gotFromMenu) Actions.drawerOpen();
  };
  const save = ({ start, end, changed }: DateRange) => {
    if (changed) dispatch(dateChange(start, end));
    filter.current?.close();
  };

  const rightSideHeader = { text: 'my_rides_header_right_button', onPress: () => filter.current?.expand(1) };
  return (
    <>
      <SceneHeader
        title="my_rides_header_title"
        onPress={back}
        rightSideHeader={selected === 0 ? rightSideHeader : undefined}
      />
      {!isCity && (
        <Tabs titles={[text('my_rides_tab_past'), text('my_rides_tab_booked')]} selected={selected} onSelect={choose} />
      )}
      <RideList key={lists[selected]} kind={lists[selected]} onPress={selected ? openBooked : openPast} />
      <BottomSlide
        ref={filter}
        snapPointss={FILTER_HEIGHTS}
        content={
          <DatesFilter
            // Each visit begins with the whole year, whatever was chosen on the last one.
            defaultStart={dayjs(getState().myRides.today).subtract(1, 'year').toDate()}
            defaultEnd={getCurrent()}
            onSave={save}
            onRequestClose={() => filter.current?.close()}
          />
        }
      />
    </>
  );
}
