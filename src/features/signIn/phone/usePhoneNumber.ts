import parsePhoneNumber from 'libphonenumber-js';
import { useState } from 'react';

import { useTexts } from '../../../components';
import { callingCodeOf, type Country, type CountryCode } from './countries';
import { expectedCountry, firstFlag } from './firstCountry';

export interface CallingCode {
  /** As it stands in the box, with its plus sign. */
  text: string;
  /** Absent while the text is nobody's calling code. */
  country?: CountryCode;
}

/** A phone number while it is typed: its calling code, its national part, and what is wrong with it. */
export function usePhoneNumber(region?: number | null, isForNewcomers = false) {
  const text = useTexts();
  const [typed, setTyped] = useState('');
  const [error, setError] = useState('');
  const [box, setBox] = useState<CallingCode>(() => {
    const country = firstFlag(region, isForNewcomers);
    return { text: callingCodeOf(country), country };
  });
  // Until the customer chooses, numbers of the region are expected, whatever flag is shown.
  const [expected, setExpected] = useState<CallingCode>(() => expectedCountry(region, isForNewcomers));

  const changeCode = (code: CallingCode) => {
    setBox(code);
    setExpected(code);
  };

  return {
    typed,
    error,
    box,
    changeCode,
    pickCountry: ({ code, callingCode }: Country) => changeCode({ text: callingCode, country: code }),

    type(number: string) {
      setTyped(number);
      setError('');
    },

    /** The whole number as the world dials it; nothing, and an error, when there is no such number. */
    check() {
      // The flag that is shown isn't always the expected one, and who goes by it is right, too.
      for (const { country, text: countryPreFix } of [expected, box]) {
        const phone = parsePhoneNumber(typed, { defaultCountry: country, extract: false });
        if (phone?.isValid()) return { phoneNumber: typed, countryPreFix, phone: phone.number };
      }
      setError(text('phone_verification_phone_not_valid'));
      return undefined;
    },
  };
}

export type PhoneNumber = ReturnType<typeof usePhoneNumber>;
