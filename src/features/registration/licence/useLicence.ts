import dayjs from 'dayjs';
import { useRef } from 'react';

import { isEmpty, useFields } from '../../../components';
import { trueTime } from '../../../core/trueTime';
import { withoutEmoji } from '../../../core/withoutEmoji';
import { useAppDispatch } from '../../../store';
import type { LicenceForm } from '../../../store/records';
import { FACE, LICENCE_BACK, LICENCE_FRONT, storePicture, storePictures } from '../documents';
import { LONGEST, type LicenceField } from './scanned';
import { licenceShown, ownerOfPictures, type LicenceParams } from './steps';
import { useScan } from './useScan';

const DRIVING_AGE = 18;
const PICTURES = [LICENCE_FRONT, LICENCE_BACK, FACE];

const short = { clean: withoutEmoji, isWrong: (text: string) => isEmpty(text) || text.length > LONGEST };

/** The form for a driving licence. A scan fills in what it can read. */
export function useLicence(params: LicenceParams) {
  const dispatch = useAppDispatch();
  const today = dayjs(trueTime());
  const youngest = today.subtract(DRIVING_AGE, 'year');
  const rules = {
    address: { clean: withoutEmoji, isWrong: isEmpty },
    Birthday: { isWrong: (date: string) => !date || youngest.isBefore(date, 'day') },
    LicenseValidity: { isWrong: (date: string) => !date || today.isAfter(date, 'day') },
    DriverLicenseNumber: short,
    IdentityNumber: short,
    DriverLicenseTypes: short,
  };
  const { values, fields, isRight, set } = useFields<LicenceField>(rules);
  const { scan, isUnread } = useScan((found) => set(found.values));
  /** The ids of the pictures that the server has. */
  const stored = useRef<(string | undefined)[]>([]);

  const isWrong = (name: LicenceField) => rules[name].isWrong(values[name]);
  /** Whether a value is as the scan has read it. */
  const isRead = (name: LicenceField) => scan.sure.includes(name) && values[name] === scan.values[name];

  const licence = (): LicenceForm => {
    const [driverLicenseFrontImgLink, driverLicenseBackImgLink, IDBackImgLink] = stored.current;
    return {
      ...values,
      driverLicenseCountry: scan.country,
      driverLicenseFrontImgLink,
      driverLicenseBackImgLink,
      IDBackImgLink,
      IdScanned: values.IdentityNumber === values.DriverLicenseNumber || isRead('IdentityNumber'),
      DateOfBirthScanned: isRead('Birthday'),
      LicenseExpiryScanned: isRead('LicenseValidity'),
      LicenseTypesScanned: isRead('DriverLicenseTypes'),
      DocumentNumberScanned: isRead('DriverLicenseNumber'),
    };
  };

  const handIn = (more?: LicenceForm) => {
    const customer = dispatch(ownerOfPictures(params));
    const goOn = () => dispatch(licenceShown(params, { ...licence(), ...more }));
    const send = async () => {
      for (const [index, base64] of scan.pictures.entries())
        stored.current[index] ??= await storePicture({ base64, documentType: PICTURES[index], customer });
    };
    if (scan.pictures.length) dispatch(storePictures(send, goOn));
    else goOn();
  };

  return {
    values,
    fields,
    isRight,
    isUnread,
    /** Whether a field can't be edited, since the scan has read it without doubt. */
    isLocked: (name: LicenceField) => isRead(name) && !isWrong(name),
    /** The latest day of birth, and the earliest day on which the licence may run out. */
    limits: { Birthday: youngest.toDate(), LicenseValidity: today.toDate() },
    /** Whether a field has a value that isn't valid. */
    isUnfit: (name: LicenceField) => !!values[name] && isWrong(name),
    choose: (name: LicenceField, value: string) => set({ [name]: value }),
    handIn,
  };
}
