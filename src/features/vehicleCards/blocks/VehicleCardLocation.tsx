import { StyleSheet, View } from 'react-native';

import { TavroText, useSide, useTexts } from '../../../components';
import type { VehicleDetails } from '../../../store';

/** Where the vehicle stands. */
export function VehicleCardLocation({ item }: { item: VehicleDetails }) {
  const text = useTexts();
  const side = useSide();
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
});
