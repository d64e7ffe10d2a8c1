import { keepLaunchLink } from './launchLink';

export const restart = () => {
  keepLaunchLink()
    .catch(console.warn)
    .then(() => location.reload());
};
