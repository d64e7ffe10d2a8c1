import { number, refuse, text, type Calls } from '../call';
import { REFUSED } from '../refusals';
import type { Customer } from '../world/customers';
import { keepPhoto } from '../world/photos';
import { stateOf } from '../world/world';

const CLOSED = 0;
const FACE = 37;

/** Pictures of licences and faces, by the names that they were given. */
export const documents = stateOf(() => new Map<string, { owner: Customer; kind: number }>());

const NEEDED = ['address', 'Birthday', 'DriverLicenseNumber', 'IdentityNumber', 'DriverLicenseTypes'];
const PICTURES = ['driverLicenseFrontImgLink', 'driverLicenseBackImgLink', 'IDBackImgLink', 'IDFrontImgLink'];

export const calls: Calls = {
  'POST /Global/Document': ({ world, customer, body }) => {
    const name = keepPhoto(world, 'Global/Document', 0, text(body.data)) ?? refuse(REFUSED.noPhoto);
    documents(world).set(name, { owner: customer, kind: number(body.documentType) });
    return name;
  },

  /** A new licence. It may be typed, but the face has to be photographed. The operator accepts it at once. */
  'POST /GetUser/UpdateDriverLicense': ({ world, customer, body }) => {
    const { drivingSettings } = customer.data;
    if (drivingSettings.driverLicenseStage === CLOSED) refuse(REFUSED.licenceClosed);
    const known = documents(world);
    const isOwn = (name: string) => known.get(name)?.owner === customer;
    const names = PICTURES.map((field) => text(body[field])).filter(Boolean);
    const hasFace = known.get(text(body.IDFrontImgLink))?.kind === FACE;
    const isValid = Date.parse(text(body.LicenseValidity)) > world.now();
    if (!hasFace || !isValid || !names.every(isOwn) || !NEEDED.every((field) => text(body[field])))
      refuse(REFUSED.licenceIncomplete);
    customer.hasOldLicence = false;
    drivingSettings.driverLicenseInTimeRangeExpire = false;
    return true;
  },
};
