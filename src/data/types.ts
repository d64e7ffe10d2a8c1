import type { FlowState, LoginEntry, UserData } from '../store/records';

export type { RegistrationCustomer } from '../store/records';

/** Server ids come as numbers or texts and go back as they came. */
export type Id = number | string;

/** One stored user. All records of the list share the data of the active customer. */
export interface UserRecord extends Omit<UserData, 'customerToken'>, Omit<LoginEntry, 'registrationStageData'> {
  userName: string;
}

export interface LoginResponse {
  user: {
    /** The entries of the login, or the stored users when their tokens are still valid. */
    tokens: (LoginEntry & { registrationStage?: number })[];
    data: UserData;
  };
  state?: FlowState[];
}
