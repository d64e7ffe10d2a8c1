import { Image } from 'expo-image';
import { useCallback, useEffect, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Loaded, TavroText, useLanguage, useLoading, useTexts } from '../../../components';
import { Header } from '../../../components/header/Header';
import { HeaderIcon } from '../../../components/header/HeaderIcon';
import { Spinner } from '../../../components/loaders/Spinner';
import { wordedDate } from '../../../core/dates';
import { conf, isCity } from '../../../core/editions';
import { androidFlexDirection } from '../../../core/rtl';
import { Actions } from '../../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../../store';
import { InvoiceRow } from '../invoices/InvoiceRow';
import { clearFilters, leaveInvoices, openInvoices } from '../invoices/invoices';
import { InvoicesFilterSheet, type InvoicesFilterHandle } from '../invoices/InvoicesFilterSheet';
import { pictures } from '../invoices/pictures';

const icons = isCity ? ['filterQrl', 'filterQrlDoted'] : ['filter', 'filterDoted'];

/** The first and the last month that are listed. */
function Months() {
  const language = useLanguage();
  const { startDate, endDate } = useAppSelector(({ InvoicesReducer }) => InvoicesReducer);
  const words = (date: Date) => wordedDate(date, 'monthAndShortYear', language);
  return (
    <View style={[styles.months, { flexDirection: androidFlexDirection(language) }]}>
      <TavroText fontWeight="600" style={styles.month}>
        {words(startDate)}
      </TavroText>
      <TavroText style={styles.month}> - </TavroText>
      <TavroText fontWeight="600" style={styles.month}>
        {words(endDate)}
      </TavroText>
    </View>
  );
}

/** Lists the customer's invoices, as documents to open. */
export default function Invoices() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { bottom } = useSafeAreaInsets();
  const filter = useRef<InvoicesFilterHandle>(null);
  const { invoiceList, isFiltered, isLoading } = useAppSelector(({ InvoicesReducer }) => InvoicesReducer);
  const { state, again } = useLoading(useCallback(() => dispatch(openInvoices()), [dispatch]));
  useEffect(() => () => void dispatch(leaveInvoices()), [dispatch]);

  const leave = () => {
    dispatch(clearFilters());
    Actions.editInfo();
  };

  return (
    <>
      <Header
        title={text('invoices_screen_title')}
        onPress={leave}
        renderRight={() => (
          <HeaderIcon name={icons[Number(isFiltered)]} onPress={() => filter.current?.expandInvoicesModal()} />
        )}
      />
      {isLoading ? (
        <Spinner color={conf.colors.textColor} style={styles.coming} />
      ) : (
        <Loaded loading={{ state: invoiceList.length ? 'loaded' : state, again }}>
          <FlatList
            data={invoiceList}
            windowSize={7}
            keyExtractor={({ invoiceNumber }, index) => `${invoiceNumber}-${index}`}
            contentContainerStyle={[styles.content, { paddingBottom: bottom + 20 }]}
            ListHeaderComponent={
              invoiceList.length ? (
                <View style={styles.top}>
                  <Image source={pictures.invoices.source} accessibilityLabel="" style={pictures.invoices.style} />
                  <Months />
                </View>
              ) : undefined
            }
            ListEmptyComponent={
              <View style={styles.top}>
                <Image source={pictures.empty.source} accessibilityLabel="" style={pictures.empty.style} />
                <TavroText style={styles.empty}>
                  {text('empty_invoice_list', 'Sorry, we couldnt find any invoices for the filtered period')}
                </TavroText>
              </View>
            }
            renderItem={({ item }) => <InvoiceRow invoice={item} />}
          />
        </Loaded>
      )}
      <InvoicesFilterSheet ref={filter} />
    </>
  );
}

const styles = StyleSheet.create({
  coming: { padding: 32 },
  content: { flexGrow: 1, paddingHorizontal: 24 },
  top: { alignItems: 'center', gap: 16, paddingVertical: 16 },
  months: { alignItems: 'center' },
  month: { fontSize: 16 },
  empty: { fontSize: 16, textAlign: 'center' },
});
