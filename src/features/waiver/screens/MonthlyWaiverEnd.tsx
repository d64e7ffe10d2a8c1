import { useTexts } from '../../../components';
import { getState, useAppDispatch, useAppSelector } from '../../../store';
import { purchaseMonthlyWaiver } from '../monthly/monthlyWaiver';
import { MonthlyWaiverPage } from '../monthly/MonthlyWaiverPage';

/** Renews a cover that runs out. */
export default function MonthlyWaiverEnd() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { price, monthlyWaiverLogId } = useAppSelector(({ MonthlyWaiverReducer }) => MonthlyWaiverReducer);
  const hasPrice = price?.price !== null && price?.price !== 0;
  const waiverId = price?.waiverId;
  return (
    <MonthlyWaiverPage
      page="end"
      hasPrice={hasPrice}
      button={hasPrice ? text('monthly_waiver_rebuy_button', 'Renew now') : undefined}
      isReady={!!price?.price && waiverId != null}
      onPress={() =>
        waiverId != null && dispatch(purchaseMonthlyWaiver(monthlyWaiverLogId, waiverId, getState().admin.translations))
      }
    />
  );
}
