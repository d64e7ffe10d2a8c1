import { StyleSheet, View } from 'react-native';

import { Card, CloseCross, SvgMarkup, TavroText, useTexts, WideButton } from '../../../components';
import { PopupFrame } from '../../../components/popups/PopupFrame';
import { conf } from '../../../core/editions';
import { useAppDispatch, useAppSelector } from '../../../store';
import { silentLoginAfterPricePlanUpgrade } from './goOn';
import { confetti, diamond } from './pictures';
import { setSuccessPricePlanUpgradePopup } from './popupFlags';

interface SuccessProps {
  display: boolean;
  /** The page on which the customer goes on with the new plan. */
  cameFrom?: string;
}

/** Says that the customer has another plan now. */
export function SuccessPricePlanUpgradePopup({ display, cameFrom }: SuccessProps) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const planName = useAppSelector(({ UpgradePricePlanReducer }) => UpgradePricePlanReducer.planName);
  const close = () => dispatch(setSuccessPricePlanUpgradePopup(false));
  const goOn = () => {
    close();
    dispatch(silentLoginAfterPricePlanUpgrade(cameFrom));
  };
  const title = text('success_price_plan_popup_title');
  return (
    <PopupFrame
      visible={display}
      label={title}
      dim="rgba(0, 0, 0, 0.8)"
      onBackgroundPress={close}
      onBackRequest={close}
    >
      <CloseCross onPress={close} style={styles.cross} />
      <Card style={styles.card}>
        <View style={styles.top}>
          <View style={styles.confetti}>
            <SvgMarkup xml={confetti} />
          </View>
          <TavroText fontWeight={700} accessibilityRole="header" style={styles.title}>
            {title}
          </TavroText>
        </View>
        <SvgMarkup xml={diamond} />
        <View>
          <TavroText style={styles.text}>{text('success_price_plan_popup_description')}</TavroText>
          <TavroText fontWeight={700} style={styles.text}>
            {planName}
          </TavroText>
        </View>
        <WideButton
          isOnce
          text={text('success_price_plan_popup_button')}
          color={conf.colors.button}
          onPress={goOn}
          style={styles.button}
        />
      </Card>
    </PopupFrame>
  );
}

const styles = StyleSheet.create({
  cross: { alignSelf: 'flex-end', marginEnd: 20, padding: 15 },
  card: { alignItems: 'center', gap: 16, padding: 20, borderRadius: 30, opacity: 1 },
  top: { minHeight: 100, alignSelf: 'stretch', justifyContent: 'center' },
  confetti: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 22, lineHeight: 30, textAlign: 'center' },
  text: { fontSize: 16, lineHeight: 24, textAlign: 'center' },
  button: { height: 54, width: '100%' },
});
