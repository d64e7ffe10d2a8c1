import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { showCustomMessage } from '../../core/messages';
import { NoAnswerError } from '../../core/noAnswer';
import { UserRepository } from '../../data';
import { Actions } from '../../navigation/service';
import { CAMERA_REFUSED, startIdentityKit } from '../../platform/identityKit';
import { within } from '../../platform/within';
import { getState, OnboardingActionTypes as Onboarding, useAppDispatch } from '../../store';
import { INVITED, stages } from './flows';
import { createOnfidoSdkToken, kitConfiguration } from './identity';
import { showOnfidoCameraPopup } from './onboardingFields';
import { asNewcomer, newcomer, update } from './road';
import { useStep, type StepParams } from './useStep';

const START_STAGE = 5;
const PATIENCE = 1000;
/** The kit refuses an entry after an hour and a half. Newcomers may have to look for their licence first. */
const VALID_FOR = 60 * 60_000;

/** What has been proven already. After a lost answer the next press goes on from there, without new pictures. */
type Proof = 'nothing' | 'pictures' | 'all';

/** Checks the newcomer's identity: the kit takes the pictures, and the registration goes on when they are accepted. */
export function useIdentity(params?: StepParams) {
  const dispatch = useAppDispatch();
  const { source, goOn } = useStep('identity', params);
  const [isWaiting, setWaiting] = useState(false);
  const proof = useRef<Proof>('nothing');
  const entry = useRef<Promise<unknown>>(undefined);
  const askedAt = useRef(0);

  const askForEntry = useCallback(() => {
    askedAt.current = Date.now();
    entry.current = dispatch(createOnfidoSdkToken());
    return entry.current;
  }, [dispatch]);
  useFocusEffect(
    useCallback(() => {
      if (proof.current === 'nothing') askForEntry();
    }, [askForEntry]),
  );

  async function takePictures() {
    const isValid = Date.now() - askedAt.current < VALID_FOR && (await entry.current);
    if (!isValid && !(await askForEntry())) return;
    const { onfidoSdkToken, onfidoWorkflowRunId } = getState().onBoardingReducer;
    try {
      await startIdentityKit(kitConfiguration(onfidoSdkToken ?? '', onfidoWorkflowRunId));
      proof.current = onfidoWorkflowRunId ? 'all' : 'pictures';
    } catch (error) {
      console.warn('The identity kit ended early', error);
      if ((error as Error).message === CAMERA_REFUSED) dispatch(showOnfidoCameraPopup());
    }
  }

  /** Asks the server to check the pictures. With a workflow the kit does this itself. */
  async function haveChecked() {
    try {
      const response = await asNewcomer(UserRepository.onfidoCreateCheck(newcomer(getState())));
      dispatch({ type: Onboarding.SAVE_ONFIDO_CREATE_CHECK, response });
      if (response !== 'ok') throw new Error(`The check is ${response}`);
      proof.current = 'all';
    } catch (error) {
      showCustomMessage(error);
      if (error instanceof NoAnswerError) return;
      proof.current = 'nothing';
      askForEntry();
    }
  }

  async function prove() {
    const askedFrom = Actions.currentScene();
    const isHere = () => Actions.currentScene() === askedFrom;
    setWaiting(true);
    if (proof.current === 'nothing') {
      const [, registrationStageName] = stages.identity!;
      const own = source === INVITED && { registrationSourceTypeId: source };
      // Sent before the pictures. If it came after them, it would set the registration back.
      const begun = dispatch(update({ registrationStage: START_STAGE, registrationStageName, ...own }));
      // With refused tokens the newcomer has to sign in first, and the pictures would be lost. On a slow line the kit
      // doesn't wait longer for this.
      await within(PATIENCE, begun).catch(() => undefined);
      if (isHere()) await takePictures();
      await begun;
    }
    const isByPlan = !!getState().onBoardingReducer.onfidoWorkflowRunId;
    if (proof.current === 'pictures') await haveChecked();
    // After the check only the stage is sent.
    const answers = source === INVITED ? { registrationSourceTypeId: undefined } : { registrationStageName: undefined };
    if (proof.current === 'all' && isHere()) await goOn(isByPlan ? {} : answers);
    setWaiting(false);
  }

  return { isWaiting, prove };
}
