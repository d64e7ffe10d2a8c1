import { isCity } from '../../core/editions';
import { DrivingCar } from './DrivingCar';
import { HoppingPin } from './HoppingPin';

/** What moves while the customer waits. */
export const LoadingPicture = isCity ? DrivingCar : HoppingPin;
