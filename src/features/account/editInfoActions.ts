import { GeneralActionTypes as General } from '../../store';

export const initUserData = (email = '', phone = '', firstName = '', lastName = '') => ({
  type: General.INIT_USER_DATA,
  payload: { email, phone, firstName, lastName },
});

export const updateForm = ({ prop, value }: { prop: string; value: unknown }) => ({
  type: General.UPDATE_USER_DETAILS_FORMS,
  prop,
  value,
});
