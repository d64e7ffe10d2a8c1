import { CreditApi } from '../api/creditApi';

export const CreditRepository = {
  ...CreditApi,

  async getCreditVehicleTypes() {
    const { totalBalance } = await CreditApi.getCreditVehicleTypes();
    if (Number.isNaN(parseFloat(String(totalBalance)))) throw new Error('The answer holds no total');
    return { totalBalance };
  },
};
