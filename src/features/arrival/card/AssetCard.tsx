import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { TavroText } from '../../../components';
import { isCity } from '../../../core/editions';
import { colorsV2 } from '../../../core/palette';
import { AssetCardAddress, type AddressProps } from './AssetCardAddress';
import { AssetCardAddressV2 } from './AssetCardAddressV2';
import { AssetCardFooter, type FooterProps } from './AssetCardFooter';

export interface AssetCardProps extends FooterProps, AddressProps {
  titleText?: string;
  subtitleText?: string;
  imageUri?: string;
  assetName?: string;
  licencePlate?: string;
  /** The nickname, in brackets already. */
  nickName?: string;
}

const Address = isCity ? AssetCardAddress : AssetCardAddressV2;
/**
 * Only higher windows show the whole card. On lower ones the picture gives way to the map, and on the lowest the second
 * line too.
 */
const ROOMY = 740;
const SHORT = 620;

/** Tells which vehicle waits for the customer and where. Its buttons show the way there and report the arrival. */
export function AssetCard({
  titleText = 'Round Trip Car Rent',
  subtitleText = '— Return to pickup location —',
  imageUri,
  assetName,
  licencePlate,
  nickName,
  leftButtonText,
  leftButtonPress,
  rightButtonText,
  rightButtonPress,
  ...address
}: AssetCardProps) {
  const { height } = useWindowDimensions();
  const isShort = height < SHORT;
  const color = colorsV2().text;
  return (
    <LinearGradient colors={['#ffffff00', '#ffffff']} locations={[0, 0.4]} style={styles.backdrop}>
      <View style={styles.card}>
        <TavroText fontWeight="700" accessibilityRole="header" style={[styles.title, { color }]}>
          {titleText}
        </TavroText>
        {!isShort && (
          <>
            <TavroText style={[styles.subtitle, { color }]}>{subtitleText}</TavroText>
            <Image
              source={imageUri}
              contentFit="contain"
              accessibilityLabel=""
              style={height < ROOMY ? styles.smallPicture : styles.picture}
            />
          </>
        )}
        <TavroText fontWeight="700" style={[styles.name, { color }]}>
          {assetName}
        </TavroText>
        <TavroText style={[styles.plate, { color }]}>{[licencePlate, nickName].filter(Boolean).join('  ')}</TavroText>
        <Address {...address} />
        <AssetCardFooter {...{ leftButtonText, leftButtonPress, rightButtonText, rightButtonPress }} />
      </View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  backdrop: { width: '100%', alignItems: 'center' },
  card: {
    width: '100%',
    alignItems: 'center',
    paddingTop: 16,
    paddingBottom: 12,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: 'white',
    boxShadow: '0 -4px 24px rgba(31, 31, 104, 0.12)',
  },
  title: { fontSize: 18, textAlign: 'center' },
  subtitle: { fontSize: 13, marginTop: 2, paddingHorizontal: 24, textAlign: 'center' },
  picture: { width: 180, height: 114 },
  smallPicture: { width: 110, height: 60 },
  name: { fontSize: 16, textAlign: 'center' },
  plate: { fontSize: 14, textAlign: 'center' },
});
