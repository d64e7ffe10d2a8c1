import { useEffect, useState } from 'react';

import { Field, FormPage, useFields, useTexts } from '../../../components';
import { isIsland } from '../../../core/editions';
import { isEmail } from '../../../core/isEmail';
import { RegionId } from '../../../core/operatorNumbers';
import { withoutEmoji } from '../../../core/withoutEmoji';
import { getState, useAppDispatch, useAppSelector } from '../../../store';
import { getAgeRanges, onlyAge } from '../ages';
import { Consent } from '../Consent';
import { INVITED, LONG, SHORT } from '../flows';
import { useStep, type StepParams } from '../useStep';

/** The plans for registrations with a card alone. They don't ask for one, since each region has its own. */
const SHORT_PLANS: Partial<Record<number, number>> = { [RegionId.quenza]: 33, [RegionId.ostrel]: 31 };
const USUAL_SHORT_PLAN = 30;

/** Asks for the newcomer's name and e-mail. */
export default function Details({ params }: { params?: StepParams }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const region = useAppSelector(({ mainReducer }) => Number(mainReducer.selectedRegion));
  const { source, isLoading, remember, goOn } = useStep('details', params);
  const [receiveSpecialOffers, setOffers] = useState(false);
  const { values, fields, isRight, markAll } = useFields({
    firstName: { clean: withoutEmoji },
    lastName: { clean: withoutEmoji },
    email: {
      // Keyboards add a blank after an address that they suggest.
      clean: (typed) => typed.trim(),
      isWrong: (typed) => !isEmail(typed),
      message: text('personal_details_reg_not_valid_email'),
    },
  });

  useEffect(() => {
    if (source !== SHORT && !isIsland) dispatch(getAgeRanges());
  }, [dispatch, source]);

  const submit = () => {
    markAll();
    if (!isRight) return;
    const answers = { ...values, couponCode: '', receiveSpecialOffers, youngDriver: '' };
    const { codeType: CouponTypeId } = remember(answers);
    goOn({
      ...answers,
      CouponTypeId,
      ...(source === SHORT && { pricePlanId: SHORT_PLANS[region] ?? USUAL_SHORT_PLAN }),
      ...(source === LONG && { registrationSourceTypeId: source }),
      ...onlyAge(getState()),
    });
  };

  const words = text('onfido_personal_detail_checkbox_text2');
  const link = {
    text: words,
    address: text('onfido_personal_details_webview_link'),
    title: text('onfido_personal_details_webview_title'),
  };
  const hasLink = region === RegionId.quenza;
  const before = text('onfido_personal_detail_checkbox_text1');
  return (
    <FormPage
      button={text('phone_verification_continue_button')}
      isReady={Object.values(values).every(Boolean) && !fields.email.isWrong}
      isLoading={isLoading}
      onSubmit={submit}
    >
      <Field
        field={fields.firstName}
        label={text('personal_details_reg_firstname')}
        autoCorrect={false}
        autoCapitalize="words"
        autoComplete="given-name"
      />
      <Field
        field={fields.lastName}
        label={text('personal_details_reg_lastname')}
        autoCorrect={false}
        autoCapitalize="words"
        autoComplete="family-name"
      />
      <Field
        isLast
        field={fields.email}
        label={text(
          source === INVITED
            ? 'onfido_personal_details_reg_email_secondary_driver'
            : 'onfido_personal_details_reg_email',
        )}
        autoCorrect={false}
        autoCapitalize="none"
        autoComplete="email"
        keyboardType="email-address"
      />
      <Consent
        isBox
        text={hasLink ? before : `${before} ${words}`}
        link={hasLink ? link : undefined}
        after={text('onfido_personal_detail_checkbox_text3')}
        isOn={receiveSpecialOffers}
        onChange={setOffers}
      />
    </FormPage>
  );
}
