import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { SvgMarkup, TavroText, useLanguage, useSide, useTexts } from '../../../components';
import { hairline } from '../../../core/ink';
import { colorsV2 } from '../../../core/palette';
import { androidFlexDirection, isRtl } from '../../../core/rtl';
import { wp } from '../../../core/sizes';
import { svgIcons } from '../../../icons';
import type { AddressProps } from './AssetCardAddress';

/** Where the vehicle should stand, and in a note below where it stands now. */
export function AssetCardAddressV2({
  address,
  carFullAddress,
  addressIsPressable,
  addressButtonPress,
  disabledFromAbove = false,
}: AddressProps & { disabledFromAbove?: boolean }) {
  const text = useTexts();
  const language = useLanguage();
  const row = { flexDirection: androidFlexDirection(language) };
  const start = useSide();
  const color = colorsV2().text;
  const isDisabled = disabledFromAbove || addressIsPressable === false;
  return (
    <TouchableOpacity
      accessibilityRole={isDisabled ? undefined : 'button'}
      disabled={isDisabled}
      onPress={addressButtonPress}
      style={styles.block}
    >
      <View style={[styles.box, row]}>
        <SvgMarkup xml={svgIcons.newParkIcon()} />
        <TavroText fontWeight="semi" numberOfLines={2} style={[styles.address, start, { color }]}>
          {address}
        </TavroText>
        <View style={isRtl(language) && styles.mirrored}>
          <SvgMarkup xml={svgIcons.newArrow(isDisabled ? 'white' : color)} />
        </View>
      </View>
      {carFullAddress ? (
        <View style={[styles.note, row]}>
          <SvgMarkup xml={svgIcons.simanKria()} />
          <View style={styles.lines}>
            <TavroText style={[start, { color }]}>{text('new_car_location_note', 'Node:')}</TavroText>
            <TavroText fontWeight="semi" numberOfLines={1} style={[start, { color }]}>
              {carFullAddress}
            </TavroText>
          </View>
        </View>
      ) : null}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  block: { width: wp(88), marginTop: 8 },
  box: {
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: hairline,
    backgroundColor: 'white',
  },
  address: { flex: 1, fontSize: 14 },
  mirrored: { transform: [{ scaleX: -1 }] },
  note: {
    alignItems: 'center',
    gap: 12,
    marginTop: -12,
    paddingTop: 18,
    paddingBottom: 8,
    paddingHorizontal: 20,
    borderBottomLeftRadius: 14,
    borderBottomRightRadius: 14,
    backgroundColor: '#efeafc',
    zIndex: -1,
  },
  lines: { flex: 1 },
});
