import { Actions } from '../../../navigation/service';
import { RateNotice } from '../plan/RateNotice';

/** The plan lets nobody choose when a trip begins. */
export default function LimitedRate({ params = {} }: { params?: { cameFrom?: string } }) {
  const { cameFrom } = params;
  return <RateNotice about="limited_rate_plan" onUpgrade={() => Actions.upgradePricePlan({ cameFrom })} />;
}
