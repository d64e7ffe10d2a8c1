import type { ComponentProps } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { CloseCross, PopUpTitle, TavroText } from '../../components';
import { PopupFrame } from '../../components/popups/PopupFrame';
import { PopUpImage } from '../../components/popups/PopUpImage';
import { conf } from '../../core/editions';
import { colorsV2 } from '../../core/palette';
import { IS_IOS } from '../../core/rtl';

interface GoodToGoPopUpProps extends Partial<ComponentProps<typeof PopUpImage>> {
  visible?: boolean;
  title?: string;
  description?: string;
  textStyle?: StyleProp<TextStyle>;
  onDecline?: () => void;
}

const missing = () => console.error('onDecline not supllied');

/** A card that wishes a good ride, where a toast does now. */
export function GoodToGoPopUp({
  visible = false,
  title = '',
  description = '',
  popupImage,
  imageStyle,
  textStyle,
  onDecline = missing,
}: GoodToGoPopUpProps) {
  const { text: color } = colorsV2();
  return (
    <PopupFrame visible={visible} label={title || description} dim="rgba(12, 12, 39, 0.85)">
      <View style={[styles.card, { borderColor: conf.colors.textColor }]}>
        {popupImage && <PopUpImage popupImage={popupImage} imageStyle={imageStyle} />}
        <PopUpTitle title={title} titleStyle={[styles.title, { color }]} />
        <TavroText style={[styles.description, { color }, textStyle]}>{description}</TavroText>
      </View>
      <CloseCross onPress={onDecline} style={styles.close} />
    </PopupFrame>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '85%',
    height: '30%',
    alignSelf: 'center',
    alignItems: 'center',
    borderWidth: 2,
    borderRadius: 35,
    backgroundColor: 'white',
  },
  title: { marginTop: 10, fontSize: 21, lineHeight: 23 },
  description: { width: 247, fontSize: 17, lineHeight: 26, letterSpacing: -0.3, textAlign: 'center' },
  close: { position: 'absolute', top: '30%', right: IS_IOS ? '10%' : '15%' },
});
