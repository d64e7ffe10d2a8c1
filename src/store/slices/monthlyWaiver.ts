import { MonthlyWaiverActionTypes as Waiver } from '../actionTypes';
import { busy, copy, done, slice } from '../slice';

export const MonthlyWaiverReducer = slice(
  {
    isLoading: false,
    dueDate: null as string | null,
    monthlyWaiverLogId: null as number | string | null,
    price: {} as { price?: string | number | null; waiverId?: number | string | null } | null,
    statusCode: null as number | string | null,
    /** Absent until loaded; 0 none, 1 covered, 2 offered, 3 ending; false when the server has none for this customer. */
    waiverState: null as number | false | null,
  },
  {
    [Waiver.GET_MONTHLY_WAIVER_DATA]: busy,
    [Waiver.GET_MONTHLY_WAIVER_DATA_SUCCESS]: {
      ...done,
      ...copy('dueDate', 'monthlyWaiverLogId', 'price', 'statusCode', 'waiverState'),
    },
    [Waiver.GET_MONTHLY_WAIVER_DATA_FAIL]: { ...done, ...copy('waiverState') },
    [Waiver.BUY_MONTHLY_WAIVER]: busy,
    [Waiver.BUY_MONTHLY_WAIVER_SUCCESS]: done,
    [Waiver.BUY_MONTHLY_WAIVER_FAIL]: done,
    [Waiver.CANCEL_MONTHLY_WAIVER]: busy,
    [Waiver.CANCEL_MONTHLY_WAIVER_SUCCESS]: done,
    [Waiver.CANCEL_MONTHLY_WAIVER_FAIL]: done,
  },
);
