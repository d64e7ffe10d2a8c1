import { conf, isCity } from '../../../core/editions';
import { colorsByVType, svgByVType, type CreditVoucher } from '../../../store';

const CAR = 1;
const ROUND_TRIPS = 1;

/** The name of the voucher's icon. The cars of the two fleets have icons of their own. */
function iconKey({ vType, fleettype = 0 }: CreditVoucher) {
  if (vType !== CAR || !(fleettype > 0)) return vType;
  return fleettype === ROUND_TRIPS ? '1cara2a' : '1cara2b';
}

/** The icon and colour of a voucher, by the vehicles for which it is. */
export function voucherLook(voucher: CreditVoucher) {
  const key = iconKey(voucher);
  const isPrimary = isCity || key === '1cara2a';
  return { svg: svgByVType[key], color: isPrimary ? conf.colors.primary : colorsByVType[voucher.vType] };
}
