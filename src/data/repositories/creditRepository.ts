import { CreditApi } from '../api/creditApi';

export const CreditRepository = {
  ...CreditApi,

  async getCreditVehicleTypes() {
    const { totalBalance } = await CreditApi.getCreditVehicleTypes();
    return { totalBalance };
  },
};
