import type { ReactNode } from 'react';
import { Dimensions, ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { conf } from '../../core/editions';
import { Button } from '../Button';
import { Card } from '../layout/Card';
import { CardBody } from '../layout/CardBody';
import { Row } from '../layout/Row';
import { TavroText } from '../TavroText';
import { type ButtonText, labelOf } from './PopUpButtons';
import { PopupFrame } from './PopupFrame';
import { TavroGeneralPopupTitle } from './TavroGeneralPopupTitle';

interface TavroGeneralPopupProps {
  visible?: boolean;
  title?: string;
  description?: string;
  textStyle?: StyleProp<TextStyle>;
  scrollable?: boolean;
  approveText?: ButtonText;
  onApprove?: () => void;
  /** When given, even as false, there is a decline button. */
  withCancel?: boolean;
  declineText?: ButtonText;
  onDecline?: () => void;
  backgroundClose?: 'onDecline' | 'onApprove' | false;
  cardStyle?: StyleProp<ViewStyle>;
  bodyStyle?: StyleProp<ViewStyle>;
  showCustomButtons?: boolean;
  customButtons?: ReactNode;
  buttonContainer?: StyleProp<ViewStyle>;
  /** Takes the place of title, text and buttons. */
  children?: ReactNode;
}

/** The tall popup: a large title, one text, a wide button. Its caller owns `visible`. */
export function TavroGeneralPopup({
  visible,
  title,
  backgroundClose = false,
  onApprove,
  onDecline,
  cardStyle,
  children,
  ...content
}: TavroGeneralPopupProps) {
  const backgroundActions = { onDecline, onApprove };
  return (
    <PopupFrame
      visible={visible}
      label={title || content.description}
      dim="rgba(0, 0, 0, 0.8)"
      onBackgroundPress={backgroundClose ? backgroundActions[backgroundClose] : undefined}
    >
      <Card style={[styles.card, cardStyle]}>
        {children || <Content {...content} {...{ title, onApprove, onDecline }} />}
      </Card>
    </PopupFrame>
  );
}

function Content({
  title,
  description,
  textStyle,
  scrollable,
  approveText,
  onApprove,
  withCancel,
  declineText,
  onDecline,
  bodyStyle,
  showCustomButtons,
  customButtons,
  buttonContainer,
}: TavroGeneralPopupProps) {
  const canDecline = withCancel !== undefined;
  return (
    <View style={styles.column}>
      {title ? <TavroGeneralPopupTitle style={styles.title}>{title}</TavroGeneralPopupTitle> : null}
      <CardBody style={[styles.body, bodyStyle]}>
        {scrollable ? (
          <ScrollView persistentScrollbar tabIndex={0} contentContainerStyle={styles.scroll}>
            <TavroText style={[styles.text, textStyle]}>{description}</TavroText>
          </ScrollView>
        ) : (
          <View>
            <TavroText style={[styles.text, styles.centred, textStyle]}>{description}</TavroText>
          </View>
        )}
      </CardBody>
      <View style={[styles.buttons, canDecline ? styles.twoButtons : styles.oneButton, buttonContainer]}>
        {showCustomButtons ? (
          customButtons
        ) : (
          <>
            <Row>
              <Button
                onPress={onApprove}
                buttonStyle={[
                  styles.approve,
                  { backgroundColor: conf.colors.button, marginBottom: canDecline ? 16 : 22 },
                ]}
                textStyle={styles.approveText}
              >
                {labelOf(approveText)}
              </Button>
            </Row>
            <Row>
              <View style={styles.divider} />
              {canDecline && (
                <Button onPress={onDecline} hitSlop={10} buttonStyle={styles.decline} textStyle={styles.declineText}>
                  {labelOf(declineText)}
                </Button>
              )}
            </Row>
          </>
        )}
      </View>
    </View>
  );
}

const TALL_WINDOW = 710;
const isTall = Dimensions.get('window').height > TALL_WINDOW;

const styles = StyleSheet.create({
  card: { width: '91%', height: isTall ? '43%' : '59%', alignSelf: 'center', marginHorizontal: 0, borderRadius: 30 },
  column: { flex: 1 },
  title: { width: '90%', height: 90, flexGrow: 0, alignSelf: 'center', marginTop: 30 },
  body: { flexGrow: 1.6, flexShrink: 1, justifyContent: 'center' },
  scroll: { flexGrow: 1, justifyContent: 'center' },
  text: { fontSize: 16, letterSpacing: -0.36, lineHeight: 21, paddingHorizontal: 15, includeFontPadding: false },
  centred: { textAlign: 'center' },
  buttons: { justifyContent: 'flex-end' },
  oneButton: { flexGrow: 2 },
  twoButtons: { flexGrow: 1.4, paddingBottom: '5%' },
  approve: { width: '87%', height: 55, borderRadius: 15, justifyContent: 'center' },
  approveText: { color: 'white', fontSize: 18, letterSpacing: -0.26, textAlign: 'center' },
  divider: { width: 1, height: '100%', borderWidth: 1, borderColor: 'rgb(155,155,155)', opacity: 0.1 },
  decline: { width: '100%', height: 24, borderBottomLeftRadius: 12, justifyContent: 'center' },
  declineText: { color: '#343434', fontSize: 18, letterSpacing: -0.26, textAlign: 'center' },
});
