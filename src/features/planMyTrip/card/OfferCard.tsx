import { StyleSheet, View } from 'react-native';

import { useLanguage } from '../../../components';
import type { VehicleDetails } from '../../../store';
import { CardFrame } from '../../vehicleCards/blocks/CardFrame';
import { FullPricingLink } from '../../vehicleCards/blocks/FullPricingLink';
import { ModelPicture } from '../../vehicleCards/blocks/ModelPicture';
import { VehicleCardFeeBox } from '../../vehicleCards/blocks/VehicleCardFeeBox';
import { VehicleCardTop } from '../../vehicleCards/blocks/VehicleCardTop';
import { AddressRow } from './AddressRow';
import { OfferedTimes } from './OfferedTimes';

/** The card of a car that is free, with its times and its price. */
export const OfferCard = ({ item }: { item: VehicleDetails }) => (
  <CardFrame
    picture={<ModelPicture item={item} />}
    head={<VehicleCardTop item={item} selectedLanguage={useLanguage()} />}
  >
    <View style={styles.facts}>
      <AddressRow address={item.location?.address} />
      <View>
        <OfferedTimes item={item} />
      </View>
    </View>
    <VehicleCardFeeBox item={item} />
    <FullPricingLink item={item} />
  </CardFrame>
);

const styles = StyleSheet.create({ facts: { paddingHorizontal: 20, paddingVertical: 6, gap: 10 } });
