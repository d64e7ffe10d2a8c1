import dayjs from 'dayjs';

import { getCurrent } from '../../core/clock';
import { GeneralActionTypes as General } from '../actionTypes';
import { copy, slice } from '../slice';

export interface InvoiceEntry {
  invoiceNumber?: string;
  toDate?: string;
  amount?: string | number;
}

/** The period that is listed unless the customer chooses one. The page renews it when it opens. */
const today = getCurrent();
const lastYear = dayjs(today).subtract(1, 'year').toDate();

export const InvoicesReducer = slice(
  {
    today,
    lastYear,
    startDate: lastYear,
    endDate: today,
    /** The customer's first day, before which there are no invoices. */
    joinedDate: lastYear as Date | string,
    invoiceList: [] as InvoiceEntry[],
    /** Whether the invoices are of a period that the customer chose. */
    areChosen: false,
    isLoading: false,
    isDownLoading: false,
    currentDownloading: '0000',
    isFiltered: true,
  },
  {
    [General.GET_INVOICES]: { isLoading: true },
    [General.GET_INVOICES_SUCCESS]: {
      isLoading: false,
      ...copy('invoiceList', 'areChosen', 'joinedDate', 'isFiltered'),
    },
    [General.GET_INVOICES_FAIL]: { isLoading: false },
    [General.DATE_CHANGE_INVOICES]: {
      startDate: ({ start }) => dayjs(start).toDate(),
      endDate: ({ end }) => dayjs(end).toDate(),
    },
    [General.CLEAR_FILTERS_INVOICES]: (state, { renewed }) => {
      const next = { ...state, isFiltered: false, ...renewed };
      return { ...next, startDate: next.lastYear, endDate: next.today };
    },
    [General.DOWNLOAD_INVOICE]: { isDownLoading: true, ...copy('currentDownloading') },
    [General.DOWNLOAD_INVOICE_SUCCESS]: { isDownLoading: false },
    [General.DOWNLOAD_INVOICE_FAIL]: { isDownLoading: false },
  },
);
