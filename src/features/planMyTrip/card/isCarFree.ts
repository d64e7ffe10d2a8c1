import type { RootState } from '../../../store';

/** Whether the round-trip car on the card is known to be free at the planned times. */
export const isCarFree = ({ v2showResultMapReducer }: RootState) =>
  !!v2showResultMapReducer.resultSearchA2ASingle?.length;
