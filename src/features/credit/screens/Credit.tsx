import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Actions } from '../../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../../store';
import { CreditCouponRow } from '../coupon/CreditCouponRow';
import { CreditBrazeList } from '../CreditBrazeList';
import { getAllCreditDetails } from '../creditDetails';
import { CreditTopHeader } from '../CreditTopHeader';
import { PackageCard } from '../PackageCard';
import { CreditPunchCard } from '../punchCard/CreditPunchCard';

/** Shows the customer's credit, and how to get more. */
export default function Credit() {
  const dispatch = useAppDispatch();
  const hasPackages = useAppSelector(({ admin, db }) => !!admin.settings?.packagesFlag && !!db.user?.accountDetails);
  const hasPunchCard = useAppSelector(
    ({ creditReducer }) => Number(creditReducer.punchCardDetails?.punchCardMaxValue) > 0,
  );
  const hasOffers = useAppSelector(({ admin }) => !!admin.settings?.brazeCardsFlag);

  useFocusEffect(
    useCallback(() => {
      dispatch(getAllCreditDetails());
    }, [dispatch]),
  );

  return (
    <>
      <CreditTopHeader onPress={() => Actions.currentScene() !== 'creditDetails' && Actions.creditDetails()} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content} style={styles.list}>
        {hasPackages && <PackageCard />}
        {hasPunchCard && <CreditPunchCard />}
        {hasOffers && <CreditBrazeList />}
      </ScrollView>
      <CreditCouponRow />
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { padding: 20, gap: 16 },
});
