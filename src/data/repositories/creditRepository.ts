import { CreditApi } from '../api/creditApi';

export const CreditRepository = {
  ...CreditApi,

  async getCreditVehicleTypes() {
    const { totalBalance } = await CreditApi.getCreditVehicleTypes();
    // For customers without credit the server may send `null` in place of a number.
    if (totalBalance === null) return { totalBalance: 0 };
    if (Number.isNaN(parseFloat(String(totalBalance)))) throw new Error('The answer holds no total');
    return { totalBalance };
  },
};
