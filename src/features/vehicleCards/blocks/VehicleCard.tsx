import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, useWindowDimensions } from 'react-native';

import { useLanguage, useTexts } from '../../../components';
import { TavroText } from '../../../components/TavroText';
import { hp, wp } from '../../../core/sizes';
import { Actions } from '../../../navigation/service';
import type { VehicleDetails } from '../../../store';
import { CardFrame } from './CardFrame';
import { VehicleCardFeeBox } from './VehicleCardFeeBox';
import { VehicleCardLocation } from './VehicleCardLocation';
import { VehicleCardTop } from './VehicleCardTop';
import { isLow } from './windowHeight';

interface VehicleCardProps {
  item: VehicleDetails;
  /** Of the panel's border. */
  color?: string;
  /** Stands at the foot of the panel. */
  children?: ReactNode;
}

/** One vehicle: what it is, where it stands and what it costs. */
export function VehicleCard({ item, color, children }: VehicleCardProps) {
  const text = useTexts();
  const language = useLanguage();
  const { height } = useWindowDimensions();
  return (
    <CardFrame
      color={color}
      picture={<Image source={item.meta?.modelImage} priority="high" contentFit="contain" style={styles.picture} />}
      head={<VehicleCardTop item={item} selectedLanguage={language} />}
    >
      {!!item.location?.address && <VehicleCardLocation item={item} />}
      <VehicleCardFeeBox item={item} />
      <TouchableOpacity
        accessibilityRole="link"
        hitSlop={8}
        onPress={() => Actions.fullPricing({ item })}
        style={[styles.link, { height: isLow(height) ? 30 : 40 }]}
      >
        <TavroText style={styles.linkText}>{text('vehicle_card_full_pricing_btn')}</TavroText>
      </TouchableOpacity>
      {children}
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  // Ends where the grab bar begins.
  picture: { width: wp(41), height: hp(10.8) },
  link: { alignSelf: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  linkText: { textDecorationLine: 'underline', textAlign: 'center' },
});
