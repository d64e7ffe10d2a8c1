import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Loader, TextInput, useLanguage, useSide, useTexts } from '../../../components';
import { AboveKeyboard } from '../../../components/layout/AboveKeyboard';
import { conf } from '../../../core/editions';
import { androidFlexDirection } from '../../../core/rtl';
import { useAppDispatch, useAppSelector } from '../../../store';
import { creditStyles } from '../creditStyles';
import { couponChange, onApply } from './actions';
import { CreditCouponApplyButton } from './CreditCouponApplyButton';
import { CreditCouponValidity } from './CreditCouponValidity';

/** The height of the box and the line under it. */
const HEIGHT = 90;

/** Where the customer types a coupon. It stands on top of the keyboard while that is open. */
export function CreditCouponRow() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const side = useSide();
  const flexDirection = androidFlexDirection(useLanguage());
  const { bottom } = useSafeAreaInsets();
  const [isFocused, setFocused] = useState(false);
  const { couponCode, isLoading, isShowValidityStatus } = useAppSelector(({ referral }) => referral);

  const apply = () => {
    if (isLoading) return;
    Keyboard.dismiss();
    dispatch(onApply(couponCode));
    dispatch(couponChange(null));
  };

  return (
    <AboveKeyboard below={bottom}>
      <View style={[styles.block, { paddingBottom: bottom, height: HEIGHT + bottom }]}>
        <View style={[creditStyles.rowBoxIcon, styles.box, { flexDirection }, isFocused && creditStyles.focused]}>
          <TextInput
            value={couponCode}
            placeholder={text('credit_enter_coupon_v2')}
            placeholderTextColor={conf.colors.textColor}
            autoCapitalize="characters"
            autoCorrect={false}
            returnKeyType="done"
            onChangeText={(typed) => dispatch(couponChange(typed))}
            onFocus={() => setFocused(true)}
            onBlur={() => setFocused(false)}
            onSubmitEditing={apply}
            style={[styles.field, side]}
          />
          <CreditCouponApplyButton onPress={apply} />
        </View>
        {isShowValidityStatus && <CreditCouponValidity />}
      </View>
      <Loader visible={isLoading} />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  block: { paddingTop: 10, paddingHorizontal: 20, gap: 4, backgroundColor: 'white' },
  box: { height: 50, overflow: 'hidden' },
  field: { flex: 1, minWidth: 0, height: '100%', paddingHorizontal: 14, fontSize: 16, outlineWidth: 0 },
});
