import axios, { type CancelTokenSource } from 'axios';

import { getCurrent } from '../../core/clock';
import { entry, list } from '../../core/kinds';
import type { FlowState } from '../../store/records';
import { known } from '../api/call';
import { answered, http } from '../client';

const CANCELLED = 'Operation canceled, user logged out internal cancel.';

const trips = list(entry<FlowState>());

const pending = new Set<CancelTokenSource>();

export const TavroStateApi = {
  /** The live reservations of all projects. */
  async get(_projectId?: number): Promise<FlowState[]> {
    const handle = axios.CancelToken.source();
    pending.add(handle);
    try {
      const { data } = await answered(http.get('/Reservations/GetState', { cancelToken: handle.token }));
      return known(trips, data).map((entry) => ({ ...entry, lastUpdated: getCurrent() }));
    } finally {
      pending.delete(handle);
    }
  },

  cancelGetState() {
    pending.forEach((handle) => handle.cancel(CANCELLED));
    pending.clear();
  },
};
