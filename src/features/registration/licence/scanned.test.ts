import { readScan } from './scanned';

const noon = (year: number, month: number, day: number) => new Date(year, month - 1, day, 12).toISOString();
const birth = { year: 1991, month: 3, day: 1 };

it.each<[string, Parameters<typeof readScan>[0], object, string[]]>([
  ['nothing', {}, {}, []],
  ['a date, whose first month is 1', { dateOfBirth: birth }, { Birthday: noon(1991, 3, 1) }, ['Birthday']],
  ['no date where it is written as zeros', { dateOfExpiry: { year: 0, month: 0, day: 0 } }, {}, []],
  ['no day that doesn’t exist', { dateOfBirth: { ...birth, month: 2, day: 30 } }, {}, []],
  [
    'the number of the licence, also for a missing one of the person',
    { documentNumber: 'A123', personalIdNumber: '' },
    { DriverLicenseNumber: 'A123', IdentityNumber: 'A123' },
    ['DriverLicenseNumber'],
  ],
  [
    'an address, which people may write better',
    { address: 'Mill Road 3', personalIdNumber: '7' },
    { address: 'Mill Road 3', IdentityNumber: '7' },
    ['IdentityNumber'],
  ],
  ['no empty classes', { driverLicenseDetailedInfo: { vehicleClass: '' } }, {}, []],
])('reads %s', (_, scan, values, sure) => {
  expect(readScan(scan)).toMatchObject({ values, sure });
  expect(Object.keys(readScan(scan).values)).toEqual(Object.keys(values));
});

it('takes pictures only together', () => {
  const pictures = { faceImage: 'face', fullDocumentFrontImage: 'front' };
  expect(readScan(pictures).pictures).toEqual([]);
  expect(readScan({ ...pictures, fullDocumentBackImage: 'back' }).pictures).toEqual(['front', 'back', 'face']);
});
