import axios, { type CancelTokenSource } from 'axios';

import { getCurrent } from '../../core/clock';
import { NoAnswerError } from '../../core/noAnswer';
import type { FlowState } from '../../store/records';
import { answered, http } from '../client';

const CANCELLED = 'Operation canceled, user logged out internal cancel.';

const pending = new Set<CancelTokenSource>();

export const TavroStateApi = {
  /** The live reservations of all projects. */
  async get(_projectId?: number): Promise<FlowState[]> {
    const handle = axios.CancelToken.source();
    pending.add(handle);
    try {
      const { data } = await answered(http.get<FlowState[]>('/Reservations/GetState', { cancelToken: handle.token }));
      if (!Array.isArray(data)) throw new NoAnswerError();
      return data.map((entry) => ({ ...entry, lastUpdated: getCurrent() }));
    } finally {
      pending.delete(handle);
    }
  },

  cancelGetState() {
    pending.forEach((handle) => handle.cancel(CANCELLED));
    pending.clear();
  },
};
