import { Actions } from '../../../navigation/service';
import { RateNotice } from '../plan/RateNotice';

/** Says that the customer's plan doesn't allow trips at any time. */
export default function LimitedRate({ params = {} }: { params?: { cameFrom?: string } }) {
  const { cameFrom } = params;
  return <RateNotice about="limited_rate_plan" onUpgrade={() => Actions.upgradePricePlan({ cameFrom })} />;
}
