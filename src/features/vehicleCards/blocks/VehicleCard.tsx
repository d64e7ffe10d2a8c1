import { useLanguage } from '../../../components';
import type { VehicleDetails } from '../../../store';
import { CardFrame } from './CardFrame';
import { FullPricingLink } from './FullPricingLink';
import { ModelPicture } from './ModelPicture';
import { VehicleCardFeeBox } from './VehicleCardFeeBox';
import { VehicleCardLocation } from './VehicleCardLocation';
import { VehicleCardTop } from './VehicleCardTop';

interface VehicleCardProps {
  item: VehicleDetails;
  /** Colour of the panel's border. */
  color?: string;
}

/** One vehicle: what it is, where it stands and what it costs. */
export const VehicleCard = ({ item, color }: VehicleCardProps) => (
  <CardFrame
    color={color}
    picture={<ModelPicture item={item} />}
    head={<VehicleCardTop item={item} selectedLanguage={useLanguage()} />}
  >
    {!!item.location?.address && <VehicleCardLocation item={item} />}
    <VehicleCardFeeBox item={item} />
    <FullPricingLink item={item} />
  </CardFrame>
);
