import dayjs from 'dayjs';

import type { LicenseScanResult } from '../../../platform/licenceScanner';

/** What the customer has to tell about a driving licence, by the server's names. Dates are ISO texts. */
export const licenceFields = [
  'address',
  'Birthday',
  'LicenseValidity',
  'DriverLicenseNumber',
  'IdentityNumber',
  'DriverLicenseTypes',
] as const;
export type LicenceField = (typeof licenceFields)[number];

/** The most characters that the server takes for a number or for the classes. */
export const LONGEST = 20;

const NOON = 12;

/** A day is stored as its noon, so that it is the same day in nearby time zones. */
export const noonOf = (date: Date) => dayjs(date).startOf('day').hour(NOON).toISOString();

/** The date as an ISO text. Kits write zeros for what they couldn't read. */
function dateOf({ year, month, day }: Partial<NonNullable<LicenseScanResult['dateOfBirth']>> = {}) {
  if (!year || !month || !day) return '';
  const date = new Date(year, month - 1, day, NOON);
  return date.getDate() === day ? noonOf(date) : '';
}

const textOf = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

export interface Scanned {
  /** The values that could be read. */
  values: Partial<Record<LicenceField, string>>;
  /** The fields that were read without doubt, so that the customer needn't correct them. */
  sure: LicenceField[];
  country: string;
  /** The front, the back and the face, or no pictures at all. */
  pictures: string[];
}

/** Reads the result of a scan. */
export function readScan(scan: LicenseScanResult): Scanned {
  const number = textOf(scan.documentNumber);
  const ownNumber = textOf(scan.personalIdNumber);
  const read: [LicenceField, string][] = [
    ['address', textOf(scan.address)],
    ['Birthday', dateOf(scan.dateOfBirth)],
    ['LicenseValidity', dateOf(scan.dateOfExpiry)],
    ['DriverLicenseNumber', number],
    ['IdentityNumber', ownNumber || number],
    ['DriverLicenseTypes', textOf(scan.driverLicenseDetailedInfo?.vehicleClass)],
  ];
  const isTyped = (name: LicenceField) => name === 'address' || (name === 'IdentityNumber' && !ownNumber);
  const found = read.filter(([, value]) => value);
  const pictures = [scan.fullDocumentFrontImage, scan.fullDocumentBackImage, scan.faceImage].map(textOf);
  return {
    values: Object.fromEntries(found),
    sure: found.map(([name]) => name).filter((name) => !isTyped(name)),
    country: textOf(scan.classInfo?.countryName),
    pictures: pictures.every(Boolean) ? pictures : [],
  };
}
