import { CreditApi } from '../api/creditApi';

export const CreditRepository = {
  ...CreditApi,

  async getCreditVehicleTypes() {
    const { totalBalance } = await CreditApi.getCreditVehicleTypes();
    // Whoever has none may get nothing for a number.
    if (totalBalance === null) return { totalBalance: 0 };
    if (Number.isNaN(parseFloat(String(totalBalance)))) throw new Error('The answer holds no total');
    return { totalBalance };
  },
};
