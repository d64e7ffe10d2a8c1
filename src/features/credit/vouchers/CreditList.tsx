import { StyleSheet, View } from 'react-native';

import { TavroText, useLanguage, useSide, useTexts } from '../../../components';
import { wordedDate } from '../../../core/dates';
import { ink } from '../../../core/ink';
import { isRtl } from '../../../core/rtl';
import { useAppSelector, type CreditVoucher } from '../../../store';
import { CreditRow } from './CreditRow';
import { voucherLook } from './voucherLook';

interface CreditListProps {
  data?: CreditVoucher[];
  /** Whether these credits are used up or expired. */
  isDisabled?: boolean;
}

export function CreditList({ data = [], isDisabled = false }: CreditListProps) {
  const text = useTexts();
  const side = useSide();
  const language = useLanguage();
  const translations = useAppSelector(({ admin }) => admin.translations);
  if (!data.length) {
    return (
      <TavroText style={[styles.empty, side]}>
        {isDisabled ? text('credit_no_history_credit_v2') : text('credit_no_active_credit_v2')}
      </TavroText>
    );
  }
  return (
    <View style={styles.list}>
      {data.map((voucher, index) => (
        <CreditRow
          key={index}
          {...voucherLook(voucher)}
          title={voucher.reason}
          subTitle={wordedDate(voucher.toDate, 'dateMonthAndYear', language)}
          credit={voucher.balanceWithSymbol}
          progress={isDisabled ? 100 : voucher.progress}
          daysLeft={voucher.daysLeft}
          creditTypes={voucher.creditTypes}
          isRtl={isRtl(language)}
          translations={translations}
          isDisabled={isDisabled}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { fontSize: 14, color: ink.quiet },
  list: { gap: 10 },
});
