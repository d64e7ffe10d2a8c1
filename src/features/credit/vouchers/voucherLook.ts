import { conf, isCity } from '../../../core/editions';
import { colorsByVType, svgByVType, type CreditVoucher } from '../../../store';

const CAR = 1;
const ROUND_TRIPS = 1;

/** Cars of the two fleets have icons of their own. */
function iconKey({ vType, fleettype = 0 }: CreditVoucher) {
  if (vType !== CAR || !(fleettype > 0)) return vType;
  return fleettype === ROUND_TRIPS ? '1cara2a' : '1cara2b';
}

/** How a voucher is told from others: by the vehicles that it is for. */
export function voucherLook(voucher: CreditVoucher) {
  const key = iconKey(voucher);
  const isPrimary = isCity || key === '1cara2a';
  return { svg: svgByVType[key], color: isPrimary ? conf.colors.primary : colorsByVType[voucher.vType] };
}
