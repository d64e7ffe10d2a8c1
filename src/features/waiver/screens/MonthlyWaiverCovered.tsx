import { useTexts } from '../../../components';
import { getState, useAppDispatch } from '../../../store';
import { cancelMonthlyWaiver } from '../monthly/monthlyWaiver';
import { MonthlyWaiverPage } from '../monthly/MonthlyWaiverPage';

/** Tells until when the customer is covered, and ends it. */
export default function MonthlyWaiverCovered() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  return (
    <MonthlyWaiverPage
      page="covered"
      button={text('monthly_waiver_covered_cancel_button')}
      onPress={() => dispatch(cancelMonthlyWaiver(getState().admin.translations))}
    />
  );
}
