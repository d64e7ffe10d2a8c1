import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { Field, FormPage, SvgMarkup, TavroText, useFields, useTexts } from '../../../components';
import { Spinner } from '../../../components/loaders/Spinner';
import { ink } from '../../../core/ink';
import { IS_IOS } from '../../../core/rtl';
import { hp } from '../../../core/sizes';
import { withoutEmoji } from '../../../core/withoutEmoji';
import { appIcons } from '../../../icons';
import { useAppDispatch, useAppSelector } from '../../../store';
import { endValidation, forgetVerdict, validatePromoCode } from '../coupon';
import { coupon } from '../pictures/coupon';
import { useStep, type StepParams } from '../useStep';

/** How long a valid coupon is shown before the registration goes on by itself. */
const REST = 1500;
const ROOMY = 700;

/** Asks for a coupon, which the newcomer may leave out. */
export default function Coupon({ params }: { params?: StepParams }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { isLoading, remember, goOn } = useStep('coupon', params);
  const { values, fields, set } = useFields({ couponCode: { clean: withoutEmoji } });
  const { validPromoCode, wrongPromoCode, applyLoader } = useAppSelector((state) => state.onBoardingReducer);
  const { couponCode } = values;
  const isJudged = !!couponCode && (validPromoCode || wrongPromoCode);

  /** Replaced when the customer leaves the page, so that later answers don't count. */
  const visit = useRef<{ timer?: ReturnType<typeof setTimeout> }>({});
  useFocusEffect(
    useCallback(() => {
      const current = {} as typeof visit.current;
      visit.current = current;
      dispatch(forgetVerdict());
      return () => {
        clearTimeout(current.timer);
        visit.current = {};
        dispatch(endValidation());
      };
    }, [dispatch]),
  );

  const next = () => {
    const { codeType } = remember({ couponCode });
    goOn({ couponCode, CouponTypeId: codeType });
  };
  const apply = async () => {
    const current = visit.current;
    const isGood = await dispatch(validatePromoCode(couponCode, () => visit.current === current));
    if (isGood) current.timer = setTimeout(next, REST);
  };
  const type = (typed: string) => {
    fields.couponCode.onChangeText(typed);
    dispatch(forgetVerdict());
  };

  const field = {
    ...fields.couponCode,
    isWrong: isJudged && wrongPromoCode,
    isGood: isJudged && validPromoCode,
    message: text(validPromoCode ? 'onfido_coupon_valid_input' : 'onfido_coupon_error_input'),
    onChangeText: type,
  };
  const applyText = text('onfido_coupon_apply_button', 'Apply');
  return (
    <FormPage button={text('onfido_coupon_continue_button', 'Next')} isLoading={isLoading} onSubmit={next}>
      {hp(100) > ROOMY && <SvgMarkup xml={coupon} style={styles.picture} />}
      <TavroText style={styles.subtitle}>{text('onfido_coupon_subtitle')}</TavroText>
      <Field
        isLast
        field={field}
        label={text('onfido_coupon_above_input')}
        autoCorrect={false}
        autoCapitalize="characters"
        spellCheck={false}
        // On Android only this keyboard has no suggestions.
        keyboardType={IS_IOS ? 'default' : 'visible-password'}
        editable={!validPromoCode && !applyLoader}
      >
        {applyLoader && <Spinner style={styles.action} />}
        {isJudged && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={field.message}
            disabled={validPromoCode}
            onPress={() => {
              set({ couponCode: '' });
              dispatch(forgetVerdict());
            }}
            style={styles.action}
          >
            <SvgMarkup xml={validPromoCode ? appIcons.successVi() : appIcons.errorX()} />
          </TouchableOpacity>
        )}
        {!applyLoader && !isJudged && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={applyText}
            disabled={!couponCode || isLoading}
            onPress={apply}
            style={[styles.action, !couponCode && styles.off]}
          >
            <TavroText style={styles.apply}>{applyText}</TavroText>
          </TouchableOpacity>
        )}
      </Field>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginBottom: 16 },
  subtitle: { fontSize: 16, lineHeight: 23, textAlign: 'center', marginBottom: 24 },
  action: { minWidth: 48, height: '100%', paddingHorizontal: 14, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.5 },
  apply: { fontSize: 15, color: ink.link, textDecorationLine: 'underline' },
});
