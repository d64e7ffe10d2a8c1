import { list, record, text } from '../../core/kinds';
import { RegionId } from '../../core/operatorNumbers';
import { callServer, UserRepository } from '../../data';
import { GeneralActionTypes as General, type AppThunk, type LegalText } from '../../store';

/** Its documents are shown where no region is chosen yet. */
const DEFAULT_REGION = RegionId.quenza;

const kind = list(record({ key: text, name: text, value: text }));

/** Loads the list of legal documents of the customer's region. */
export const getLegalData = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const region = getState().mainReducer.selectedRegion ?? DEFAULT_REGION;
  const found = await dispatch(
    callServer(async () => documentsIn(await UserRepository.getLegalData(region)), {
      began: { type: General.REQUEST_GET_LEGAL_DATA },
      succeeded: (payload) => ({ type: General.SUCCESS_GET_LEGAL_DATA, payload }),
      failed: (error) => ({
        type: General.FAIL_GET_LEGAL_DATA,
        payload: (error as { response?: { data?: unknown } }).response?.data || error,
      }),
      refusals: 'untold',
    }),
  );
  return !!found;
};

/** The server sends the list as a text. */
function documentsIn(answer: unknown) {
  const all = kind(typeof answer === 'string' ? JSON.parse(answer) : answer) as LegalText[] | undefined;
  const documents = all?.filter(({ name, value }) => name && value);
  if (!documents?.length) throw new Error('No list of legal documents');
  return documents;
}
