import dayjs from 'dayjs';

import type { LicenseScanResult } from '../../../platform/licenceScanner';

/** What is asked of a driving licence, by the names of the server. Dates are ISO texts. */
export const licenceFields = [
  'address',
  'Birthday',
  'LicenseValidity',
  'DriverLicenseNumber',
  'IdentityNumber',
  'DriverLicenseTypes',
] as const;
export type LicenceField = (typeof licenceFields)[number];

/** The server takes no more signs of a number or of the classes. */
export const LONGEST = 20;

const NOON = 12;

/** A day is kept as its noon, so that it stays the same day in every zone around. */
export const noonOf = (date: Date) => dayjs(date).startOf('day').hour(NOON).toISOString();

/** Kits write what they couldn't read as zeros. */
function dateOf({ year, month, day }: Partial<NonNullable<LicenseScanResult['dateOfBirth']>> = {}) {
  if (!year || !month || !day) return '';
  const date = new Date(year, month - 1, day, NOON);
  return date.getDate() === day ? noonOf(date) : '';
}

const textOf = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

export interface Scanned {
  /** Only what could be read. */
  values: Partial<Record<LicenceField, string>>;
  /** Stands as it is on the licence: nobody has to correct it. */
  sure: LicenceField[];
  country: string;
  /** Front, back and face, or none of them. */
  pictures: string[];
}

/** What a scan tells of a licence. */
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
