import { StyleSheet, View } from 'react-native';

import { TavroText, useLanguage, useSide, useTexts } from '../../../components';
import type { VehicleDetails } from '../../../store';
import { CardFrame } from '../../vehicleCards/blocks/CardFrame';
import { ModelPicture } from '../../vehicleCards/blocks/ModelPicture';
import { VehicleCardTop } from '../../vehicleCards/blocks/VehicleCardTop';
import { TripWindow } from '../form/TripWindow';
import { AddressRow } from './AddressRow';

/** The card of a car that may be free or not: asks for the times. */
export function AvailabilityCard({ item }: { item: VehicleDetails }) {
  const text = useTexts();
  const language = useLanguage();
  const side = useSide();
  return (
    <CardFrame picture={<ModelPicture item={item} />} head={<VehicleCardTop item={item} selectedLanguage={language} />}>
      <View style={styles.form}>
        <TavroText fontWeight="600" style={side}>
          {text('plan_my_trip_set_location')}
        </TavroText>
        <AddressRow address={item.location?.address} />
        <TripWindow />
      </View>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: 20, paddingVertical: 8, gap: 8 },
});
