import { StyleSheet } from 'react-native';

import { TavroText, useSide, useTexts } from '../../../components';
import { ink } from '../../../core/ink';
import { useAppSelector } from '../../../store';

/** Says whether the last coupon was valid. */
export function CreditCouponValidity() {
  const text = useTexts();
  const side = useSide();
  const isWrong = useAppSelector(({ referral }) => referral.couponValid === false);
  const lost = useAppSelector(({ referral }) => referral.couponMessage);
  return (
    <TavroText accessibilityLiveRegion="polite" style={[styles.text, side, isWrong && styles.wrong]}>
      {isWrong
        ? String(lost || text('credit_incorrect_coupon_v2'))
        : text('apply_coupon_promotion_coupon_success_message')}
    </TavroText>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 13, color: '#107c10' },
  wrong: { color: ink.error },
});
