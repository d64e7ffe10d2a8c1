import { showToasterWithMessage } from '../../../core/messages';
import { NoAnswerError } from '../../../core/noAnswer';
import { callServer, refusalCode, UserRepository } from '../../../data';
import { Actions } from '../../../navigation/service';
import { MonthlyWaiverActionTypes as Waiver, type AppThunk } from '../../../store';
import { customerNow } from '../../credit/awaitedCredit';

/** The server has no such cover for this customer. */
const NOT_FOR_HIM = 4448;
const COVERED = 1;

type Translations = Record<string, string> | null | undefined;

async function load() {
  const state = await UserRepository.getMonthlyWaiverData();
  if (!state || typeof state !== 'object') throw new Error('The answer holds no state');
  return state;
}

/** Loads how the customer is covered. Never rejects, and tells nobody; resolves with whether it has come. */
export const getMonthlyWaiverData = (): AppThunk<Promise<unknown>> =>
  callServer(load, {
    began: { type: Waiver.GET_MONTHLY_WAIVER_DATA },
    succeeded: ({
      dueDate = null,
      monthlyWaiverLogId = null,
      price = null,
      statusCode = null,
      waiverState = null,
    }) => ({
      type: Waiver.GET_MONTHLY_WAIVER_DATA_SUCCESS,
      ...{ dueDate, monthlyWaiverLogId, price, statusCode, waiverState },
    }),
    failed: (error) => ({
      type: Waiver.GET_MONTHLY_WAIVER_DATA_FAIL,
      waiverState: refusalCode(error) === NOT_FOR_HIM ? false : null,
    }),
    refusals: 'untold',
  });

const isCovered = async () => (await load()).waiverState === COVERED;

/** Who bought, and never heard of it. */
const unheard = new Set<string | undefined>();

/** Each purchase takes money, so after a lost answer the cover itself tells, at once and before the next purchase. */
async function buyOnce(monthlyWaiverLogId: string | number | null, waiverId: string | number) {
  const customer = customerNow();
  if (unheard.has(customer) && (await isCovered())) {
    unheard.delete(customer);
    return;
  }
  try {
    await UserRepository.purchaseMonthlyWaiver(monthlyWaiverLogId, waiverId);
  } catch (error) {
    if (error instanceof NoAnswerError) unheard.add(customer);
    // Refused is also who has it already, as by another phone.
    if (!(await isCovered().catch(() => false))) throw error;
  }
  unheard.delete(customer);
}

async function cancel() {
  try {
    await UserRepository.cancelMonthlyWaiver();
  } catch (error) {
    // Refused is also who has none any more, as when a proxy repeats the call.
    if (await isCovered().catch(() => true)) throw error;
  }
}

/** Changes the cover. Who hasn't gone elsewhere is back on the account then, which shows the new state. */
const change =
  (kind: 'BUY' | 'CANCEL', call: () => Promise<void>, translations: Translations): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().MonthlyWaiverReducer.isLoading) return;
    const done = await dispatch(
      callServer(call, {
        began: { type: Waiver[`${kind}_MONTHLY_WAIVER`] },
        succeeded: { type: Waiver[`${kind}_MONTHLY_WAIVER_SUCCESS`] },
        failed: { type: Waiver[`${kind}_MONTHLY_WAIVER_FAIL`] },
      }),
    );
    if (!done) return;
    await dispatch(getMonthlyWaiverData());
    if (Actions.currentScene()?.startsWith('monthlyWaiver')) Actions.editInfo();
    const toaster = `monthly_waiver_${kind.toLowerCase()}_toaster`;
    showToasterWithMessage({
      message: translations?.[`${toaster}_title`],
      description: translations?.[`${toaster}_body`],
    });
  };

export const purchaseMonthlyWaiver = (
  monthlyWaiverLogId: string | number | null,
  waiverId: string | number,
  translations: Translations,
) => change('BUY', () => buyOnce(monthlyWaiverLogId, waiverId), translations);

export const cancelMonthlyWaiver = (translations: Translations) => change('CANCEL', cancel, translations);
