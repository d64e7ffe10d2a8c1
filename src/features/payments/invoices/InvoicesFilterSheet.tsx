import dayjs from 'dayjs';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { BottomSlide, type BottomSlideHandle } from '../../../components/sheet/BottomSlide';
import { hairline } from '../../../core/ink';
import { useAppDispatch, useAppSelector } from '../../../store';
import { DatesSliderContent } from './DatesSliderContent';
import { clearFilters, dateChange } from './invoices';

export interface InvoicesFilterHandle {
  expandInvoicesModal(): void;
}

const LOW = 700;
/** The least height into which the content fits. */
const LEAST = 290;

const Handle = () => (
  <View style={styles.top}>
    <View style={styles.bar} />
  </View>
);

/** A sheet on which the customer chooses the period of the listed invoices. It opens with the present one. */
export function InvoicesFilterSheet({ ref }: { ref?: Ref<InvoicesFilterHandle> }) {
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  const sheet = useRef<BottomSlideHandle>(null);
  const [openings, setOpenings] = useState(0);
  const { startDate, endDate, joinedDate, lastYear, today } = useAppSelector(({ InvoicesReducer }) => InvoicesReducer);

  useImperativeHandle(ref, () => ({
    expandInvoicesModal() {
      setOpenings((count) => count + 1);
      sheet.current?.expand();
    },
  }));
  const close = () => sheet.current?.close();

  return (
    <BottomSlide
      ref={sheet}
      hasBackdrop
      snapPointss={[Math.max(height * (height < LOW ? 0.45 : 0.4), LEAST)]}
      handleComponent={Handle}
      content={
        <DatesSliderContent
          key={openings}
          startDate={startDate}
          endDate={endDate}
          minimumDate={dayjs(joinedDate).toDate()}
          onRequestClose={close}
          onSave={({ start, end, changed }) => {
            close();
            if (changed) dispatch(dateChange(start, end, true));
          }}
          onClear={() => {
            dispatch(dateChange(lastYear, today, false));
            dispatch(clearFilters());
            return { start: lastYear, end: today };
          }}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  top: { alignItems: 'center', paddingTop: 10, paddingBottom: 4 },
  bar: { width: 44, height: 4, borderRadius: 2, backgroundColor: hairline },
});
