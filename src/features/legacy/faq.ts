import { GeneralActionTypes as General, type AppThunk } from '../../store';
import { tells } from './tells';

/** Reads the questions of the configuration. Today's page is the operator's own. */
export const initFaq = (): AppThunk => (dispatch, getState) => {
  const { faq } = getState().admin;
  dispatch({ type: General.INIT_FAQ, payload: Array.isArray(faq) ? faq : [] });
};

export const updateFaqFilter = tells(General.UPDATE_FAQ_FILTER, (filterText: string | null) => ({ filterText }));
export const updateFaqSelectedItem = tells(General.UPDATE_FAQ_SELECTED_ITEM, (value: number[]) => ({ value }));
