import { type StyleProp, StyleSheet, type ViewStyle, View } from 'react-native';

import { conf } from '../../core/editions';
import { colorsV2 } from '../../core/palette';
import { IS_IOS, textAlign } from '../../core/rtl';
import { calcSizeFixed } from '../../core/sizes';
import { BusyLabel } from '../buttons/BusyLabel';
import { OncePressable } from '../buttons/touchables';
import { Row } from '../layout/Row';
import { TavroText } from '../TavroText';

export interface ButtonText {
  text?: string;
}

interface ApproveProps {
  onApprove?: () => void;
  approveText?: ButtonText | '';
  isLoading?: boolean;
  selectedLanguage?: string;
}

export const labelOf = (text?: ButtonText | '') => (text && text.text) || '';
const direction = (language?: string) => IS_IOS && textAlign(language);

const Approve = ({
  onApprove,
  approveText,
  isLoading,
  selectedLanguage,
  disabled,
}: ApproveProps & { disabled?: boolean }) => (
  <OncePressable
    accessibilityRole="button"
    accessibilityLabel={labelOf(approveText)}
    aria-busy={isLoading}
    disabled={disabled}
    onPress={onApprove}
    style={[styles.button, { backgroundColor: conf.colors.button }]}
  >
    <BusyLabel
      isLoading={isLoading}
      text={labelOf(approveText)}
      style={[styles.approve, direction(selectedLanguage)]}
    />
  </OncePressable>
);

/** The one button of a popup. It takes no press while it is busy. */
export const PopUpButtons = (props: ApproveProps) => (
  <Row style={styles.single}>
    <Approve {...props} disabled={props.isLoading} />
  </Row>
);

interface BothButtonsProps extends ApproveProps {
  onDecline?: () => void;
  declineText?: ButtonText | '';
  buttonStyle?: StyleProp<ViewStyle>;
}

/** Both buttons inside the card. The upper one still takes presses while it is busy. */
export const BothButtonsInside = ({ onDecline, declineText, buttonStyle, ...approve }: BothButtonsProps) => (
  <View style={styles.both}>
    <Approve {...approve} />
    <OncePressable accessibilityRole="button" onPress={onDecline} style={[styles.button, buttonStyle]}>
      <TavroText style={[styles.decline, { color: colorsV2().text }, direction(approve.selectedLanguage)]}>
        {labelOf(declineText)}
      </TavroText>
    </OncePressable>
  </View>
);

const styles = StyleSheet.create({
  single: { paddingBottom: 21 },
  both: { alignItems: 'center' },
  button: {
    width: calcSizeFixed(263),
    height: 54,
    borderRadius: 20,
    marginTop: 6,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: 'transparent',
  },
  approve: { color: 'white', fontSize: 16, letterSpacing: 0, textAlign: 'center' },
  decline: { fontSize: 14, textAlign: 'center' },
});
