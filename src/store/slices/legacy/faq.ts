import { GeneralActionTypes as General } from '../../actionTypes';
import { copy, from, payload, slice } from '../../slice';

interface Question {
  question: string;
  [field: string]: any;
}

export const faq = slice(
  {
    data: [] as Question[],
    activeSections: [] as number[],
    filteredData: [] as Question[],
    filterText: null as string | null,
  },
  {
    [General.INIT_FAQ]: { data: payload, filteredData: payload },
    [General.UPDATE_FAQ_SELECTED_ITEM]: { activeSections: from('value') },
    [General.UPDATE_FAQ_FILTER]: {
      ...copy('filterText'),
      filteredData: ({ filterText }, { data }) =>
        filterText
          ? data.filter(({ question }) => String(question).toLowerCase().includes(filterText.toLowerCase()))
          : data,
    },
  },
);
