import { useAppDispatch, useAppSelector } from '../../store';
import { LONG, type Source, type Step } from './flows';
import { goOn } from './road';

/** What the route table says of a step's page: whose flow it belongs to. Without it, the long one. */
export interface StepParams {
  registrationSourceTypeId?: Source;
}

/** A step of a registration, for the page that asks its questions. */
export function useStep(step: Step, { registrationSourceTypeId: source = LONG }: StepParams = {}) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(({ onBoardingReducer }) => onBoardingReducer.isLoading);
  return {
    source,
    isLoading,
    /** Hands in the answers, and opens the next step once the server has them. */
    goOn: (answers: object) => dispatch(goOn(source, step, answers)),
  };
}
