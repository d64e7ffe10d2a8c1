import parsePhoneNumber from 'libphonenumber-js';
import { useState } from 'react';

import { useTexts } from '../../../components';
import { callingCodeOf, type Country, type CountryCode } from './countries';
import { expectedCountry, firstFlag } from './firstCountry';

export interface CallingCode {
  /** The calling code as it stands in its box, with the plus sign. */
  text: string;
  /** Absent while the text isn't a calling code. */
  country?: CountryCode;
}

/** The state of the fields for a phone number: its calling code, the number itself, and the error. */
export function usePhoneNumber(region?: number | null, isForNewcomers = false) {
  const text = useTexts();
  const [typed, setTyped] = useState('');
  const [error, setError] = useState('');
  const [box, setBox] = useState<CallingCode>(() => {
    const country = firstFlag(region, isForNewcomers);
    return { text: callingCodeOf(country), country };
  });
  // Until the customer chooses a country, the region's numbers are expected, whatever flag is shown.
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

    /**
     * Returns the whole number with its calling code. When there is no such number, it returns nothing and shows an
     * error.
     */
    check() {
      // The shown flag isn't always that of the expected country. Customers may have typed their number for either.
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
