import { OnboardingActionTypes as Onboarding } from '../actionTypes';
import { LAST_REGISTRATION_POLL, onBoardingReducer } from './registration';

const run = (...actions: { type: string; [field: string]: any }[]) =>
  actions.reduce<ReturnType<typeof onBoardingReducer> | undefined>(onBoardingReducer, undefined)!;

const ranges = [
  { id: 1, displayText: '21-24' },
  { id: 2, displayText: '24+' },
];

it('counts the two polls for the review apart, and stops them together', () => {
  const poll = (isFromMain: boolean) => ({ type: Onboarding.GET_REGISTRATION_STATE, isFromMain });
  const counting = [poll(true), poll(false), poll(true)];

  expect(run(...counting)).toMatchObject({ mainCounter: 2, automaticCounter: 1 });
  expect(run(...counting, { type: Onboarding.CANCEL_ALL_INTERVALS })).toMatchObject({
    mainCounter: LAST_REGISTRATION_POLL,
    automaticCounter: LAST_REGISTRATION_POLL,
  });
});

it.each([
  [ranges, false],
  [ranges.slice(0, 1), true],
  [[], false],
])('skips the question for the age only when it has one answer', (payload, skip) => {
  const state = run({ type: Onboarding.GET_AGES_REQUEST }, { type: Onboarding.GET_AGES_SUCCESS, payload });
  expect(state).toMatchObject({ isLoading: false, youngDriver: { ages: payload, skip } });
});

it('keeps the chosen age when the ranges fail to load, and starts the next registration without one', () => {
  const failed = [
    { type: Onboarding.GET_AGES_SUCCESS, payload: ranges },
    { type: Onboarding.SELECTED_AGE, payload: ranges[1] },
    { type: Onboarding.GET_AGES_FAILED, payload: 'no answer' },
  ];
  expect(run(...failed).youngDriver).toEqual({ ages: [], error: 'no answer', selectedId: 2, skip: false });
  expect(run(...failed, { type: Onboarding.AGES_RESET }).youngDriver).toEqual({
    ages: null,
    error: null,
    selectedId: null,
    skip: false,
  });
});
