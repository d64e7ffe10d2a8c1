import dayjs from 'dayjs';
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { HorizontalDivider, SvgMarkup, TavroText, useLanguage, useSide } from '../../../components';
import { Spinner } from '../../../components/loaders/Spinner';
import { conf } from '../../../core/editions';
import { ink } from '../../../core/ink';
import { androidFlexDirection } from '../../../core/rtl';
import { mark } from '../../../icons';
import { line } from '../../../icons/draw';
import { useAppDispatch, useAppSelector, type InvoiceEntry } from '../../../store';
import { downLoadInvoice } from './invoices';

const download = mark('22 22', line('M11 2V14M6 9.5L11 14.5L16 9.5M2.5 15V19.5H19.5V15', conf.colors.textColor, 2))();

const dateOf = (date?: string) => {
  const day = dayjs(date ?? null);
  return day.isValid() ? day.format('DD/MM/YYYY') : '';
};

/** An invoice, which a press opens. */
export const InvoiceRow = memo(function InvoiceRow({ invoice }: { invoice: InvoiceEntry }) {
  const dispatch = useAppDispatch();
  const { toDate, amount } = invoice;
  const invoiceNumber = String(invoice.invoiceNumber ?? '00000000');
  const side = useSide();
  const flexDirection = androidFlexDirection(useLanguage());
  const symbol = useAppSelector(({ admin }) => admin.settings?.currency?.symbol ?? '');
  const isBusy = useAppSelector(
    ({ InvoicesReducer }) => InvoicesReducer.isDownLoading && InvoicesReducer.currentDownloading === invoiceNumber,
  );
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        aria-busy={isBusy}
        disabled={isBusy}
        onPress={() => dispatch(downLoadInvoice(invoiceNumber))}
        style={[styles.row, { flexDirection }]}
      >
        <View style={styles.icon}>
          {isBusy ? <Spinner color={conf.colors.textColor} /> : <SvgMarkup xml={download} />}
        </View>
        <View style={styles.middle}>
          <TavroText style={[styles.date, side]}>{dateOf(toDate)}</TavroText>
          <TavroText style={[styles.number, side]}>{invoiceNumber}</TavroText>
        </View>
        <TavroText fontWeight="600" style={styles.amount}>{`${symbol}${amount ?? '00.00'}`}</TavroText>
      </TouchableOpacity>
      <HorizontalDivider />
    </>
  );
});

const styles = StyleSheet.create({
  row: { minHeight: 64, alignItems: 'center', gap: 14 },
  icon: { width: 24, alignItems: 'center' },
  middle: { flex: 1 },
  date: { fontSize: 15 },
  number: { fontSize: 13, color: ink.quiet },
  amount: { fontSize: 16, writingDirection: 'ltr' },
});
