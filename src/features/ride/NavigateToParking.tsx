import { useEffect } from 'react';

import { PopUp, useTexts } from '../../components';
import { Actions } from '../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../store';
import { toggleNavigateToParking } from './popupFlags';

const key = (end: string) => `driving_navigate_to_parking_popup_${end}`;

/** A place as the address search returns it. */
interface FoundPlace {
  latitude: number;
  longitude: number;
  fullAddress?: string;
}

const showParkingsAt = ({ latitude: lat, longitude: lng, fullAddress }: FoundPlace) =>
  Actions.parkingSpots({ lat, lng, fullAddress });

/** Asks where to look for a parking: near the customer or near an address. */
export function NavigateToParking() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const isOpen = useAppSelector(({ drivingA2B }) => drivingA2B.navigateToParking);
  // Closed when the customer leaves. Otherwise the next ride would open with it.
  useEffect(() => () => void dispatch(toggleNavigateToParking(false)), [dispatch]);
  const closeAnd = (goOn?: () => void) => () => {
    dispatch(toggleNavigateToParking(false));
    goOn?.();
  };
  return (
    <PopUp
      visible={isOpen}
      title={text(key('title'), 'Navigate to parking')}
      description={text(
        key('description'),
        'Let us take you to the nearest parking \nspot. You can also choose a different \nspot by selecting a specific address',
      )}
      approveText={{ text: text(key('take_me_to_nearest_parking_bt'), 'Take me to the nearest parking') }}
      declineText={{ text: text(key('select_address_bt'), 'Select address') }}
      withCancel
      onApprove={closeAnd(() => Actions.parkingSpots())}
      onDecline={closeAnd(() => Actions.mapViewSearch({ callback: showParkingsAt }))}
      onPress={closeAnd()}
    />
  );
}
