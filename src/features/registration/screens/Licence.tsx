import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Field, FormPage, Loader, Row, TavroText, useLanguage, useSide, useTexts } from '../../../components';
import { androidFlexDirection } from '../../../core/rtl';
import { useAppSelector } from '../../../store';
import { DateField } from '../licence/DateField';
import { useLabels } from '../licence/labels';
import { LONGEST } from '../licence/scanned';
import type { LicenceParams } from '../licence/steps';
import { useLicence } from '../licence/useLicence';
import { YoungDriver } from '../licence/YoungDriver';
import { LicenceAddress } from './LicenceAddress';

/** The form for a driving licence. The scanner opens first, and fills in what it can read. */
export default function Licence({ params = {} }: { params?: LicenceParams }) {
  const text = useTexts();
  const label = useLabels();
  const side = useSide();
  const isLoading = useAppSelector(({ onBoardingReducer }) => onBoardingReducer.isLoading);
  const { values, fields, limits, ...licence } = useLicence(params);
  const [isYoungDriver, setYoung] = useState<boolean>();

  const words = (name: string) => text(`license_details${params.isUpdate ? '_update' : ''}_${name}`);
  const typed = (name: 'DriverLicenseNumber' | 'IdentityNumber' | 'DriverLicenseTypes') => ({
    field: fields[name],
    editable: !licence.isLocked(name),
    maxLength: LONGEST,
    autoCorrect: false,
  });
  const day = (name: 'Birthday' | 'LicenseValidity') => ({
    value: values[name],
    isLocked: licence.isLocked(name),
    onChoose: (date: string) => licence.choose(name, date),
  });
  return (
    <FormPage
      button={params.isUpdate ? words('button') : text('phone_verification_continue_button')}
      isReady={licence.isRight}
      isLoading={isLoading}
      onSubmit={() => licence.handIn({ isYoungDriver })}
    >
      <TavroText style={[styles.subtitle, side]}>{licence.isUnread ? label('toBeTyped') : words('subtitle')}</TavroText>
      <LicenceAddress field={fields.address} label={words('address')} />
      <Row style={[styles.dates, { flexDirection: androidFlexDirection(useLanguage()) }]}>
        <DateField
          {...day('Birthday')}
          label={words('birth_day')}
          latest={limits.Birthday}
          message={licence.isUnfit('Birthday') ? label('tooYoung') : undefined}
        />
        <DateField
          {...day('LicenseValidity')}
          label={words('expiry_date')}
          earliest={limits.LicenseValidity}
          message={licence.isUnfit('LicenseValidity') ? label('ranOut') : undefined}
        />
      </Row>
      <Field {...typed('DriverLicenseNumber')} label={words('document_number')} />
      <Field {...typed('IdentityNumber')} label={words('id')} />
      <Field {...typed('DriverLicenseTypes')} label={words('vehicle_type')} isLast />
      {!params.isUpdate && <YoungDriver isYoung={!!isYoungDriver} onChange={setYoung} />}
      <Loader visible={isLoading} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  subtitle: { marginBottom: 20, fontSize: 16, lineHeight: 23 },
  dates: { gap: 12 },
});
