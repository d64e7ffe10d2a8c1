import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { SvgMarkup, TavroText, useLanguage } from '../../../components';
import { ink } from '../../../core/ink';
import { colorsV2 } from '../../../core/palette';
import { androidFlexDirection } from '../../../core/rtl';
import { svgIcons } from '../../../icons';

export interface AddressProps {
  /** Where the vehicle should stand. */
  address?: string;
  /** Where it stands now, when that is somewhere else. */
  carFullAddress?: string;
  addressIcon?: 'addressIconEu' | 'addressIconQrl';
  /** With false the address can't be pressed. */
  addressIsPressable?: boolean | number;
  addressButtonPress?: () => void;
}

/**
 * The address in the city edition: a line with a pin. Above it stands the old place when the vehicle is somewhere else.
 */
export function AssetCardAddress({
  address,
  carFullAddress,
  addressIcon = 'addressIconEu',
  addressIsPressable,
  addressButtonPress,
}: AddressProps) {
  const isDisabled = addressIsPressable === false;
  const look = addressIsPressable ? styles.link : { color: colorsV2().text };
  return (
    <TouchableOpacity
      accessibilityRole={isDisabled ? undefined : 'button'}
      disabled={isDisabled}
      onPress={addressButtonPress}
      style={styles.block}
    >
      {carFullAddress ? <TavroText style={styles.former}>{address}</TavroText> : null}
      <View style={[styles.row, { flexDirection: androidFlexDirection(useLanguage()) }]}>
        <SvgMarkup xml={svgIcons[addressIcon]()} />
        <TavroText fontWeight="700" numberOfLines={2} style={[styles.address, look]}>
          {carFullAddress || address}
        </TavroText>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', marginTop: 8, paddingVertical: 6, paddingHorizontal: 24 },
  row: { alignItems: 'center', gap: 8 },
  address: { fontSize: 14, flexShrink: 1, textAlign: 'center' },
  link: { color: ink.link, textDecorationLine: 'underline' },
  former: { fontSize: 13, color: ink.changed, textDecorationLine: 'line-through', textAlign: 'center' },
});
