import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { isIsland } from '../../core/editions';
import { colorsV2 } from '../../core/palette';
import { calcSizeFixed } from '../../core/sizes';
import { Button } from '../Button';
import { CloseCross } from '../buttons/CloseCross';
import { Card } from '../layout/Card';
import { Row } from '../layout/Row';
import { useLanguage } from '../text/useLanguage';
import { PopUpBody, type PopUpBodyProps } from './PopUpBody';
import { BothButtonsInside, type ButtonText, labelOf, PopUpButtons } from './PopUpButtons';
import { PopupFrame } from './PopupFrame';
import { PopUpImage } from './PopUpImage';
import { PopUpTitle } from './PopUpTitle';

type Image = Parameters<typeof PopUpImage>[0];

export interface PopUpProps extends Omit<PopUpBodyProps, 'popupType'> {
  visible?: boolean;
  title?: string;
  popupImage?: Image['popupImage'];
  /** When given, even as false, there is a cancel row under the card. */
  withCancel?: boolean;
  approveText?: ButtonText | '';
  declineText?: ButtonText | '';
  onApprove?: () => void;
  onDecline?: () => void;
  /** What the cross and a background of "onClose" do. */
  onPress?: (() => void) | false;
  backgroundClose?: 'onDecline' | 'onApprove' | 'onClose' | false;
  /** Called by the phone's back button. Without it the popup stays open. */
  onBackRequest?: () => void;
  displayXbtn?: boolean;
  isBothButtonsInside?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  showCustomButtons?: boolean;
  customButtons?: ReactNode;
  buttonContainer?: StyleProp<ViewStyle>;
  isLoading?: boolean;
  cardStyle?: StyleProp<ViewStyle>;
  orderStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  imageStyle?: Image['imageStyle'];
  imageContainerStyle?: StyleProp<ViewStyle>;
  /** Without effect: the body scrolls when its text is too long. */
  bodyStyle?: StyleProp<ViewStyle>;
  scrollable?: boolean;
}

const dim = isIsland ? 'rgba(12, 12, 39, 0.85)' : 'rgba(0, 0, 0, 0.8)';
const missing = (name: string) => () => console.error(`${name} not supllied`);

/** The app's popup. Its caller owns `visible` and closes it from the handlers. */
export function PopUp({
  visible = false,
  title = '',
  popupImage,
  withCancel,
  approveText,
  declineText,
  onApprove = missing('onApprove'),
  onDecline = missing('onDecline'),
  onPress = false,
  backgroundClose = false,
  onBackRequest,
  displayXbtn = true,
  isBothButtonsInside = false,
  buttonStyle,
  showCustomButtons,
  customButtons,
  buttonContainer,
  isLoading,
  cardStyle,
  orderStyle,
  titleStyle,
  titleContainerStyle,
  imageStyle,
  imageContainerStyle,
  ...body
}: PopUpProps) {
  const selectedLanguage = useLanguage();
  const renderPopupType = () => (popupImage ? (withCancel ? 4 : 3) : withCancel ? 2 : 1);
  const backgroundActions = { onDecline, onApprove, onClose: onPress || undefined };
  const buttons = { onApprove, approveText, isLoading, selectedLanguage };

  const renderButtons = () => {
    if (showCustomButtons) return <View style={buttonContainer}>{customButtons}</View>;
    if (isBothButtonsInside) return <BothButtonsInside {...buttons} {...{ onDecline, declineText, buttonStyle }} />;
    return <PopUpButtons {...buttons} />;
  };

  return (
    <PopupFrame
      visible={visible}
      label={title || body.description}
      dim={dim}
      touchLayer="rgba(12, 12, 39, 0.5)"
      onBackgroundPress={backgroundClose ? backgroundActions[backgroundClose] : undefined}
      onBackRequest={onBackRequest}
    >
      <View style={styles.column} pointerEvents="box-none">
        {displayXbtn && <CloseCross onPress={onPress || onDecline} style={styles.cross} />}
        <Card style={[styles.card, cardStyle]}>
          <View style={orderStyle}>
            {title ? (
              <View style={[styles.title, titleContainerStyle]}>
                <PopUpTitle
                  title={title}
                  style={styles.wide}
                  titleStyle={[styles.titleText, { color: colorsV2().text }, titleStyle]}
                />
              </View>
            ) : null}
            {popupImage ? (
              <View style={[styles.image, imageContainerStyle]}>
                <PopUpImage popupImage={popupImage} imageStyle={imageStyle} />
              </View>
            ) : null}
          </View>
          <PopUpBody {...body} popupType={renderPopupType} />
          {renderButtons()}
        </Card>
        {withCancel !== undefined && (
          <Row>
            <View style={styles.divider} />
            <Button onPress={onDecline} buttonStyle={styles.cancel} textStyle={styles.cancelText}>
              {labelOf(declineText)}
            </Button>
          </Row>
        )}
      </View>
    </PopupFrame>
  );
}

/** Room around the 13 points of the cross, so that a thumb hits it. */
const CROSS_MARGIN = 15;

const styles = StyleSheet.create({
  column: { width: '100%', justifyContent: 'center' },
  cross: { alignSelf: 'flex-start', left: '88%', bottom: 13, padding: CROSS_MARGIN, margin: -CROSS_MARGIN, zIndex: 1 },
  card: {
    width: calcSizeFixed(301),
    alignSelf: 'center',
    borderRadius: 30,
    boxShadow: '0 25px 75px rgba(16, 137, 255, 0.1)',
  },
  title: { marginTop: 41, alignItems: 'center' },
  wide: { width: '100%' },
  titleText: { width: '100%', paddingHorizontal: '10%' },
  image: { alignItems: 'center', marginVertical: 20 },
  divider: { width: 1, height: '100%', borderWidth: 1, borderColor: 'rgb(155,155,155)', opacity: 0.1 },
  cancel: { width: '100%', top: 3, paddingVertical: 12, borderBottomLeftRadius: 12 },
  cancelText: { color: 'white', fontSize: 16, letterSpacing: -0.26, textAlign: 'center' },
});
