import { getState, useAppDispatch, useAppSelector } from '../../store';
import { LONG, type Source, type Step } from './flows';
import { updateRegistrationFormObject } from './onboardingFields';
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
    /** Adds to what the newcomer has told so far, and gives all of it. */
    remember(answers: object) {
      const form = { ...getState().onBoardingReducer.form, ...answers };
      dispatch(updateRegistrationFormObject(form));
      return form;
    },
    /** Hands in the answers, and opens the next step once the server has them. `isAgain`: they were sent before. */
    goOn: (answers: object, isAgain?: boolean) => dispatch(goOn(source, step, answers, isAgain)),
  };
}
