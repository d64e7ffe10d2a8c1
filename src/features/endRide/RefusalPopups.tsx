import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { PopUp, useTexts } from '../../components';
import { useAppDispatch, useAppSelector } from '../../store';
import { pictures } from '../map/popups/pictures';
import { END_OF_RIDE, reportPopup, reportPress } from '../ride/reports';
import { obstacles, setObstacle, type Obstacle } from './endRefusals';

/** What analytics hear of a press: its description and the trace. */
type Report = [description: string, trace: string];

interface RefusalPopup {
  /** Text keys. */
  title: string;
  description: string;
  approveText: string;
  picture: (typeof pictures)['engineOn'];
  /** Its button ends the ride again. */
  isRetry?: true;
  appeared?: string;
  approved?: Report;
  closed?: Report;
}

const popups: Record<Obstacle, RefusalPopup> = {
  wrongPlace: {
    title: 'cannot_end_trip_here',
    description: 'cannot_end_trip_here_description',
    approveText: 'cannot_end_trip_here_description_approve',
    picture: pictures.wrongPlace,
    appeared: 'Popup -> Not in the parking lot or polygon',
    approved: ['not in parking or polygon error -> Got it', 'tap_on_got_it_polygon_parking_popup_a2b'],
    closed: ['not in parking or polygon error -> X', 'tap_on_x_polygon_parking_popup_a2b'],
  },
  engineOn: {
    title: 'turn_off_car_to_end_trip_title',
    description: 'turn_off_car_to_end_trip_description',
    approveText: 'turn_off_car_to_end_trip_approve',
    picture: pictures.engineOn,
    appeared: 'Popup -> engine on error',
    // Spelled as the reports know it.
    approved: ['engine on erorr -> Got it', 'tap_on_got_it_engine_error_popup_a2b'],
    closed: ['engine on error -> X', 'tap_on_x_engine_error_popup_a2b'],
  },
  openTailbox: {
    title: 'taibolx_open_popup_title',
    description: 'taibolx_open_popup_description',
    approveText: 'taibolx_open_popup_approve',
    picture: pictures.openTailbox,
    isRetry: true,
  },
};

interface RefusalPopupsProps {
  onRetry: () => void;
  /** Tells analytics. */
  isReported?: boolean;
}

function RefusalPopupView({ obstacle, onRetry, isReported }: RefusalPopupsProps & { obstacle: Obstacle }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const isFocused = useIsFocused();
  const isOpen = useAppSelector(({ drivingReducerV2 }) => drivingReducerV2[obstacles[obstacle].flag]) && isFocused;
  const { title, description, approveText, picture, isRetry, appeared, approved, closed } = popups[obstacle];

  // What stood in the way when the page was left says nothing now.
  useEffect(() => dispatch(setObstacle(obstacle, false)), [obstacle, dispatch]);

  useEffect(() => {
    if (isOpen && isReported && appeared) dispatch(reportPopup(appeared));
  }, [isOpen, isReported, appeared, dispatch]);

  const close = (report?: Report) => {
    dispatch(setObstacle(obstacle, false));
    if (!isReported || !report) return;
    const [words, trace] = report;
    dispatch(reportPress({ event: END_OF_RIDE, description: words, trace })).then((finish) => finish(), console.warn);
  };

  return (
    <PopUp
      visible={isOpen}
      title={text(title)}
      description={text(description)}
      popupImage={picture.source}
      imageStyle={picture.style}
      approveText={{ text: text(approveText) }}
      backgroundClose="onDecline"
      onApprove={() => {
        close(approved);
        if (isRetry) onRetry();
      }}
      onDecline={() => close(closed)}
    />
  );
}

/** Why the ride can't end yet, and what to do about it. */
export const RefusalPopups = (props: RefusalPopupsProps) =>
  (Object.keys(popups) as Obstacle[]).map((obstacle) => <RefusalPopupView key={obstacle} obstacle={obstacle} {...props} />);
