import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Field, FormPage, isEmpty, useFields, useLanguage, useTexts } from '../../../components';
import { isCity, isMain } from '../../../core/editions';
import { androidFlexDirection } from '../../../core/rtl';
import { withoutEmoji } from '../../../core/withoutEmoji';
import type { AddressRecord } from '../../../data';
import { getState, useAppDispatch, useAppSelector } from '../../../store';
import { getAgeRanges, onlyAge } from '../ages';
import { useStep, type StepParams } from '../useStep';
import { StreetField } from './StreetField';

/** In other countries the numbers of houses and flats may have letters. */
const hasDigitsOnly = isMain || isCity;
const isNoNumber = (typed: string) => (hasDigitsOnly ? !/^\d+$/.test(typed) : !typed);
const isNoPostcode = (typed: string) => !/^\d{5,8}$/.test(typed);
const letters = (typed: string) => withoutEmoji(typed.replace(/\d/g, ''));

/** Whether a street was found since the app was started. From then on all boxes are shown at once. */
let isKnown = false;

const Row = ({ children }: { children: ReactNode }) => (
  <View style={[styles.row, { flexDirection: androidFlexDirection(useLanguage()) }]}>{children}</View>
);

/** Asks for the newcomer's address. */
export default function Address({ params }: { params?: StepParams }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const isPostcodeNeeded = useAppSelector(({ admin }) => admin.settings?.zip_code_mandatory) ?? true;
  const { isLoading, remember, goOn } = useStep('address', params);
  const [isWhole, setWhole] = useState(isKnown);
  const { values, fields, set } = useFields({
    Address: { isWrong: isEmpty, message: text('onfido_address_details_street_error') },
    HouseNumber: {
      clean: withoutEmoji,
      isWrong: isNoNumber,
      message: text('onfido_address_details_house_number_error'),
    },
    ApartmentNumber: {
      clean: withoutEmoji,
      isWrong: isNoNumber,
      message: text('onfido_address_details_flat_number_error'),
    },
    City: { clean: letters, isWrong: isEmpty, message: text('onfido_address_details_city_error') },
    ZipCode: {
      clean: withoutEmoji,
      isWrong: (typed) => !!isPostcodeNeeded && isNoPostcode(typed),
      message: text('onfido_address_details_postcode_error'),
    },
    Country: { clean: letters, isWrong: isEmpty, message: text('onfido_address_details_country_error') },
  });

  useEffect(() => void dispatch(getAgeRanges()), [dispatch]);

  const choose = ({ address, number, city, country }: AddressRecord) => {
    const found = { Address: address, HouseNumber: number && String(number), City: city, Country: country };
    set(Object.fromEntries(Object.entries(found).filter(([, value]) => value)));
    isKnown = true;
    setWhole(true);
  };
  // Also lets the newcomer type a street that the server doesn't know.
  const leaveStreet = () => {
    fields.Address.onBlur();
    if (!isEmpty(values.Address)) setWhole(true);
  };

  const { ZipCode, ...needed } = values;
  const number = { keyboardType: hasDigitsOnly ? 'number-pad' : 'default', autoCorrect: false } as const;
  return (
    <FormPage
      button={text('onfido_address_details_main_button')}
      isReady={!isEmpty(values.Address) && Object.values(needed).every(Boolean) && !fields.ZipCode.isWrong}
      isLoading={isLoading}
      onSubmit={() => goOn({ ...remember({ ...needed, ZipCode }), ...onlyAge(getState()) })}
    >
      <StreetField field={{ ...fields.Address, onBlur: leaveStreet }} onChoose={choose} />
      {isWhole && (
        <>
          <Row>
            <View style={styles.half}>
              <Field {...number} field={fields.HouseNumber} label={text('onfido_address_details_house_number')} />
            </View>
            <View style={styles.half}>
              <Field {...number} field={fields.ApartmentNumber} label={text('onfido_address_details_flat_number')} />
            </View>
          </Row>
          <Row>
            <View style={styles.half}>
              <Field
                field={fields.City}
                label={text('onfido_address_details_city')}
                autoCorrect={false}
                textContentType="addressCity"
              />
            </View>
            <View style={styles.half}>
              <Field
                field={fields.ZipCode}
                label={text('onfido_address_details_postcode')}
                keyboardType="number-pad"
                autoComplete="postal-code"
              />
            </View>
          </Row>
          <Field
            isLast
            field={fields.Country}
            label={text('onfido_address_details_country')}
            autoCorrect={false}
            autoComplete="country"
          />
        </>
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  row: { gap: 12 },
  half: { flex: 1 },
});
