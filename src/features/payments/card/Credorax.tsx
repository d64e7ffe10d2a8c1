import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  Field,
  FormPage,
  isEmpty,
  TavroText,
  useFields,
  useLanguage,
  useLeaving,
  useSide,
  useTexts,
} from '../../../components';
import { isRtl } from '../../../core/rtl';
import { withoutEmoji } from '../../../core/withoutEmoji';
import type { CardFormData } from '../../../data';
import { CardBrand } from './CardBrand';
import { formatCardNumber, validateCard, validateCVV, validateName } from './cardNumber';
import { CCExpiryDate } from './CCExpiryDate';

interface CredoraxProps {
  onSubmitPress: (card: CardFormData) => void;
  isLoading?: boolean;
  /** An earlier card still waits to be stored, so the button also works on an empty form. */
  hasWaiting?: boolean;
}

const LONGEST_CODE = 4;

const thisMonth = () => {
  const now = new Date();
  return { month: String(now.getMonth() + 1), year: String(now.getFullYear()) };
};

/** Groups the digits as on the card. After a deletion the text stays as it is. */
const grouped = (text: string, before: string) =>
  text.length < before.length ? text : (formatCardNumber(text).formattedValue ?? '');

/**
 * The form for a payment card. Only this component holds what is typed, and it forgets that when the button is pressed.
 */
export function Credorax({ onSubmitPress, isLoading = false, hasWaiting = false }: CredoraxProps) {
  const text = useTexts();
  const side = useSide();
  const rtl = isRtl(useLanguage());
  const [until, setUntil] = useState(thisMonth);
  const { values, fields, isRight, reset } = useFields({
    cc: {
      clean: grouped,
      isWrong: (typed) => validateCard(typed) !== null,
      message: text('card_number_not_valid'),
    },
    cvv: { isWrong: (typed, { cc }) => validateCVV(typed, cc) !== null, message: text('cvv_not_valid') },
    cardholdersName: {
      clean: withoutEmoji,
      isWrong: (typed) => validateName(typed || null) !== null,
      message: text('cardholders_not_valid'),
    },
  });

  // Resets the grouping, which remembers the last number.
  useEffect(() => {
    formatCardNumber('');
    return () => void formatCardNumber('');
  }, []);

  const isFull = !Object.values(values).some(isEmpty);
  const isUntouched = Object.values(values).every(isEmpty);
  const submit = () => {
    reset();
    setUntil(thisMonth());
    onSubmitPress({ ...values, ...until });
  };

  const input = { editable: !isLoading, autoCorrect: false, spellCheck: false };
  const digits = [styles.digits, useLeaving() && styles.hidden];
  return (
    <FormPage
      button={text('onfido_payment_method_main_button')}
      isReady={(isFull && isRight) || (isUntouched && hasWaiting)}
      isLoading={isLoading}
      onSubmit={submit}
    >
      <Field
        {...input}
        field={fields.cc}
        label={text('card_number')}
        keyboardType="number-pad"
        autoComplete="cc-number"
        maxLength={formatCardNumber(values.cc).maxLength}
        style={digits}
      />
      <View style={[styles.row, { flexDirection: rtl ? 'row-reverse' : 'row' }]}>
        <View style={styles.until}>
          <TavroText style={[styles.label, side]}>{text('expiration_date')}</TavroText>
          <CCExpiryDate
            month={text('month')}
            year={text('year')}
            _month={until.month}
            _year={until.year}
            setMonth={(month) => setUntil((now) => ({ ...now, month }))}
            setYear={(year) => setUntil((now) => ({ ...now, year }))}
            isDisabled={isLoading}
          />
        </View>
        <View style={styles.code}>
          <Field
            {...input}
            field={fields.cvv}
            label={text('card_cvv')}
            keyboardType="number-pad"
            autoComplete="cc-csc"
            maxLength={LONGEST_CODE}
            style={digits}
          />
        </View>
      </View>
      <Field
        {...input}
        isLast
        field={fields.cardholdersName}
        label={text('card_holders_name')}
        autoComplete="cc-name"
        autoCapitalize="words"
      />
      <View style={styles.brands}>
        <CardBrand source="Visa" />
        <CardBrand source="MasterCard" />
      </View>
      <TavroText style={styles.charge}>{text('onfido_temporary_charge_description')}</TavroText>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  digits: { writingDirection: 'ltr' },
  hidden: { opacity: 0 },
  row: { gap: 12 },
  until: { flex: 3 },
  code: { flex: 2 },
  label: { fontSize: 14, marginBottom: 6 },
  brands: { flexDirection: 'row', justifyContent: 'center', gap: 12, marginTop: 8 },
  charge: { fontSize: 13, textAlign: 'center', marginTop: 12 },
});
