import { StyleSheet, View } from 'react-native';

import { SvgIcon, TavroText, useLanguage, useSide } from '../../../components';
import { androidFlexDirection } from '../../../core/rtl';
import { generalIcons } from '../../../icons';

/** The address of a round-trip car, on one line. */
export function AddressRow({ address = '' }: { address?: string | null }) {
  const language = useLanguage();
  const side = useSide();
  return (
    <View style={[styles.row, { flexDirection: androidFlexDirection(language) }]}>
      <SvgIcon name="location" svgs={generalIcons} fill="#1f1f68" width={14} height={16} />
      <TavroText numberOfLines={1} style={[styles.address, side]}>
        {address}
      </TavroText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 8 },
  address: { flex: 1 },
});
