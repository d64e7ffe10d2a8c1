import { share } from '../../platform/openers';

export const openShareSheet = async (message: string, _title: string) => {
  await share(message);
};
