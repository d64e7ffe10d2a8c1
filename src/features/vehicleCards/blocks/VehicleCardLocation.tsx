import { StyleSheet, View } from 'react-native';

import { useLanguage, useTexts } from '../../../components';
import { TavroText } from '../../../components/TavroText';
import { isRtl } from '../../../core/rtl';
import type { VehicleDetails } from '../../../store';

/** Where the vehicle stands. */
export function VehicleCardLocation({ item }: { item: VehicleDetails }) {
  const text = useTexts();
  const side = isRtl(useLanguage()) ? styles.right : styles.left;
  return (
    <View style={styles.row}>
      <TavroText fontWeight="600" style={side}>
        {text('vehicle_card_location_location')}
      </TavroText>
      <TavroText fontWeight="400" numberOfLines={1} style={side}>
        {item.location?.address}
      </TavroText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 50, justifyContent: 'center', paddingHorizontal: 20 },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
});
