import { isCity } from '../../core/editions';
import { DrivingCar } from './DrivingCar';
import { HoppingPin } from './HoppingPin';

/** The animation that the customer sees while waiting. */
export const LoadingPicture = isCity ? DrivingCar : HoppingPin;
