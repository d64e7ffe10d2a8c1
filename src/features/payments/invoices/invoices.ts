import dayjs, { type ConfigType } from 'dayjs';

import { getCurrent } from '../../../core/clock';
import { newestOnly } from '../../../core/newest';
import { callServer, customerHeaders, getInvoicePdf, UserRepository } from '../../../data';
import { openDocument } from '../../../platform/files';
import { GeneralActionTypes as General, type AppThunk } from '../../../store';

const dayIn = (date?: string | null) => (date && dayjs(date).isValid() ? date : undefined);

const newQuestion = newestOnly();
const newDownload = newestOnly();

/**
 * Loads the invoices of a period. Resolves with false when that failed, unless another period was asked for meanwhile.
 */
export const getInvoices =
  (from: ConfigType, to: ConfigType, isFiltered: boolean): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isWanted = newQuestion();
    const found = await dispatch(
      callServer(() => UserRepository.getInvoices(from, to), {
        began: { type: General.GET_INVOICES },
        succeeded: (answer) => {
          const { lastYear, today, joinedDate } = getState().InvoicesReducer;
          return {
            type: General.GET_INVOICES_SUCCESS,
            joinedDate: dayIn(answer.joinedDate) ?? joinedDate,
            invoiceList: answer.invoiceList ?? [],
            areChosen: !dayjs(from).isSame(lastYear) || !dayjs(to).isSame(today),
            isFiltered,
          };
        },
        failed: { type: General.GET_INVOICES_FAIL },
        isWanted,
      }),
    );
    return !!found || !isWanted();
  };

/** Loads the first list of the page: the period that the customer chose last, else the year until now. */
export const openInvoices = (): AppThunk<Promise<boolean>> => (dispatch, getState) => {
  const { startDate, endDate, lastYear, today, areChosen } = getState().InvoicesReducer;
  if (+startDate === +lastYear && +endDate === +today) {
    const now = getCurrent();
    const year = { today: now, lastYear: dayjs(now).subtract(1, 'year').toDate(), isFiltered: true };
    // The title changes to the year, so the invoices of a month are removed, even if those of the year don't come.
    dispatch({ ...clearFilters(), renewed: { ...year, ...(areChosen && { invoiceList: [] }) } });
  }
  const shown = getState().InvoicesReducer;
  return dispatch(getInvoices(shown.startDate, shown.endDate, true));
};

/** Lists another period. When its invoices don't come, the old ones stay under their old title. */
export const dateChange =
  (start: ConfigType, end: ConfigType, isFiltered: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { startDate, endDate } = getState().InvoicesReducer;
    const loading = dispatch(getInvoices(start, end, isFiltered));
    dispatch({ type: General.DATE_CHANGE_INVOICES, start, end });
    if (!(await loading)) dispatch({ type: General.DATE_CHANGE_INVOICES, start: startDate, end: endDate });
  };

/** Goes back to the year that is listed when the customer chooses no period. */
export const clearFilters = () => ({ type: General.CLEAR_FILTERS_INVOICES });

/** Fetches an invoice and opens it, unless the customer has gone to another page or pressed another invoice. */
export const downLoadInvoice =
  (invoiceNumber: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { customerToken, token } = customerHeaders();
    if (!customerToken || !token) return;
    const invoice = await dispatch(
      callServer(() => getInvoicePdf(invoiceNumber), {
        began: { type: General.DOWNLOAD_INVOICE, currentDownloading: invoiceNumber },
        succeeded: { type: General.DOWNLOAD_INVOICE_SUCCESS },
        failed: { type: General.DOWNLOAD_INVOICE_FAIL },
        isWanted: newDownload(),
      }),
    );
    const name = `Invoice-${invoiceNumber.replace(/[/\\]/g, '')}.pdf`;
    if (invoice) await openDocument(name, invoice.answer, 'application/pdf').catch(console.warn);
  };

/** The customer has left the page, so no invoice opens any more. */
export const leaveInvoices = (): AppThunk => (dispatch) => {
  newDownload();
  dispatch({ type: General.DOWNLOAD_INVOICE_FAIL });
};
