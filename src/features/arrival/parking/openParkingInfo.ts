import type { ReservationDetails } from '../../../data';
import { Actions } from '../../../navigation/service';
import type { RootState } from '../../../store';

/** Not every operator describes its parkings. */
export const hasParkingInfo = ({ admin }: RootState) => !!admin.settings?.parkingInfoFlag;

/** Shows where a booked car has its parking, and how it is found. */
export const openParkingInfo = ({ carDetails, location }: Partial<ReservationDetails>) =>
  Actions.parkingInfo({
    locationDescription: carDetails?.comment,
    parkingAddress: location?.fullAddressStart,
    parkingImages: carDetails?.parkingImageURLList,
    locationObj: location,
  });
