import { getState, useAppDispatch, useAppSelector } from '../../store';
import { LONG, type Source, type Step } from './flows';
import { updateRegistrationFormObject } from './onboardingFields';
import { goOn } from './road';

/**
 * What the route table tells the page of a step: to which kind of registration it belongs. Without this it is the long
 * one.
 */
export interface StepParams {
  registrationSourceTypeId?: Source;
}

/** For the page of a step: sends its answers and leads on. */
export function useStep(step: Step, { registrationSourceTypeId: source = LONG }: StepParams = {}) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(({ onBoardingReducer }) => onBoardingReducer.isLoading);
  return {
    source,
    isLoading,
    /** Adds to what the newcomer has told so far, and returns all of it. */
    remember(answers: object) {
      const form = { ...getState().onBoardingReducer.form, ...answers };
      dispatch(updateRegistrationFormObject(form));
      return form;
    },
    /** Sends the answers, and opens the next step when the server has them. With `isAgain` they were sent before. */
    goOn: (answers: object, isAgain?: boolean) => dispatch(goOn(source, step, answers, isAgain)),
  };
}
