import { afterRide } from './afterRide';
import { arrival } from './arrival';
import { bluetooth } from './bluetooth';
import { codes } from './codes';
import { damageReport } from './damageReport';
import { doors } from './doors';
import { endRide } from './endRide';
import { endSmallRide } from './endSmallRide';
import { everywhere } from './everywhere';
import { map } from './map';
import { midTerm } from './midTerm';
import { myRides } from './myRides';
import { offline } from './offline';
import { phoneNumber } from './phoneNumber';
import { planMyTrip } from './planMyTrip';
import { popups } from './popups';
import { radar } from './radar';
import { refusals } from './refusals';
import { registration } from './registration';
import { reserving } from './reserving';
import { ride } from './ride';
import { roundTripRide } from './roundTripRide';
import { signIn } from './signIn';
import { start } from './start';
import { stopOver } from './stopOver';
import { tabs } from './tabs';
import { titles } from './titles';
import { tutorials } from './tutorials';
import { unlock } from './unlock';
import { vehicleCards } from './vehicleCards';
import { waiver } from './waiver';

export const es = {
  ...afterRide,
  ...arrival,
  ...bluetooth,
  ...codes,
  ...damageReport,
  ...doors,
  ...endRide,
  ...endSmallRide,
  ...everywhere,
  ...map,
  ...midTerm,
  ...myRides,
  ...offline,
  ...phoneNumber,
  ...planMyTrip,
  ...popups,
  ...radar,
  ...refusals,
  ...registration,
  ...reserving,
  ...ride,
  ...roundTripRide,
  ...signIn,
  ...start,
  ...stopOver,
  ...tabs,
  ...titles,
  ...tutorials,
  ...unlock,
  ...vehicleCards,
  ...waiver,
};
