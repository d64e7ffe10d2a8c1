import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import { Loaded, TavroText, useLoading, useTexts } from '../../../components';
import { Actions } from '../../../navigation/service';
import { getState, useAppDispatch, useAppSelector } from '../../../store';
import { linkColor } from '../monthly/looks';
import { getMonthlyWaiverData, purchaseMonthlyWaiver } from '../monthly/monthlyWaiver';
import { MonthlyWaiverPage } from '../monthly/MonthlyWaiverPage';

/** Sells the cover by the month. */
export default function MonthlyWaiverOffer() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { price, monthlyWaiverLogId } = useAppSelector(({ MonthlyWaiverReducer }) => MonthlyWaiverReducer);
  const loading = useLoading(
    useCallback(
      async () => !!getState().MonthlyWaiverReducer.price?.price || dispatch(getMonthlyWaiverData()),
      [dispatch],
    ),
  );
  const waiverId = price?.waiverId;

  return (
    <Loaded loading={loading}>
      <MonthlyWaiverPage
        hasPrice
        page="offer"
        button={text('monthly_waiver_offer_buy_button')}
        isReady={!!price?.price && waiverId != null}
        onPress={() =>
          waiverId != null &&
          dispatch(purchaseMonthlyWaiver(monthlyWaiverLogId, waiverId, getState().admin.translations))
        }
        below={
          <TavroText onPress={() => Actions.editInfo()} style={styles.noThanks}>
            {text('monthly_waiver_offer_back_no_thanks')}
          </TavroText>
        }
      />
    </Loaded>
  );
}

const styles = StyleSheet.create({
  noThanks: {
    alignSelf: 'center',
    padding: 12,
    fontSize: 14,
    color: linkColor,
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
});
