import { GeneralActionTypes as General } from '../../store';

export const initUserData = (email = '', phone = '', firstName = '', lastName = '') => ({
  type: General.INIT_USER_DATA,
  payload: { email, phone, firstName, lastName },
});
