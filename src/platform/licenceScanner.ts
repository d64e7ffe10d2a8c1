import { sandboxAddress } from './sandboxAddress';
import { showAlert } from './systemAlert';

/** A date as the licence shows it: January is month 1. */
interface ScannedDate {
  year: number;
  month: number;
  day: number;
}

/** What the scanner could read; the rest is missing or empty. Pictures are JPEGs in base64, without a prefix. */
export interface LicenseScanResult {
  dateOfBirth?: ScannedDate;
  dateOfExpiry?: ScannedDate;
  documentNumber?: string;
  personalIdNumber?: string;
  address?: string;
  driverLicenseDetailedInfo?: { vehicleClass?: string };
  classInfo?: { countryName?: string };
  faceImage?: string;
  fullDocumentFrontImage?: string;
  fullDocumentBackImage?: string;
}

const PICTURE = '/9j/2Q==';

const half = (): LicenseScanResult => ({
  dateOfBirth: { year: 1991, month: 3, day: 1 },
  documentNumber: '8123456',
  driverLicenseDetailedInfo: { vehicleClass: '' },
  classInfo: { countryName: 'Israel' },
  faceImage: PICTURE,
  fullDocumentFrontImage: PICTURE,
  fullDocumentBackImage: PICTURE,
});

const whole = (): LicenseScanResult => ({
  ...half(),
  dateOfExpiry: { year: new Date().getFullYear() + 9, month: 2, day: 28 },
  personalIdNumber: '200000065',
  address: 'Mill Road 3, Old Town',
  driverLicenseDetailedInfo: { vehicleClass: 'B' },
});

const played = () =>
  new Promise<LicenseScanResult[]>((done) =>
    showAlert('Licence scanner', 'The kit reads the licence here.', [
      { text: 'Nothing', style: 'cancel', onPress: () => done([]) },
      { text: 'Half of it', onPress: () => done([half()]) },
      { text: 'A good licence', onPress: () => done([whole()]) },
    ]),
  );

/**
 * Reads a driving licence with the camera; nothing when the customer gave up. The real kit belongs to the operator's
 * licence for it; beside a local operator an alert plays it.
 */
export async function scanLicense(): Promise<LicenseScanResult[]> {
  if (!sandboxAddress) throw new Error('There is no licence scanner in this build');
  return played();
}
