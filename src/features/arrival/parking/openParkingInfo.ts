import type { ReservationDetails } from '../../../data';
import { Actions } from '../../../navigation/service';
import type { RootState } from '../../../store';

/** Whether the operator describes its parkings. */
export const hasParkingInfo = ({ admin }: RootState) => !!admin.settings?.parkingInfoFlag;

/** Opens the page about the parking of a booked car. */
export const openParkingInfo = ({ carDetails, location }: Partial<ReservationDetails>) =>
  Actions.parkingInfo({
    locationDescription: carDetails?.comment,
    parkingAddress: location?.fullAddressStart,
    parkingImages: carDetails?.parkingImageURLList,
    locationObj: location,
  });
