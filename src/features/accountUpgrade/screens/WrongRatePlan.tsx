import { Actions } from '../../../navigation/service';
import { RateNotice } from '../plan/RateNotice';

/** Says that the customer's plan lacks a service: "A2A" or "rentalCar". */
export default function WrongRatePlan({ params = {} }: { params?: { wantedService?: string } }) {
  const { wantedService } = params;
  return (
    <RateNotice hasOwnHeader about="wrong_rate_plan" onUpgrade={() => Actions.upgradePricePlan({ wantedService })} />
  );
}
