import { sandboxAddress } from './sandboxAddress';

const POLL_INTERVAL = 5000;

/** The local operator can cut the phone's network. */
const isCut = () =>
  fetch(`${sandboxAddress}/sandbox/faults`)
    .then(async (answer) => (await answer.json()).offline === true)
    .catch(() => false);

export const isConnected = async () => navigator.onLine && !(await isCut());

export function onChange(listener: (connected: boolean) => void) {
  let last: boolean | undefined;
  let isOver = false;
  const look = async () => {
    const connected = await isConnected();
    if (isOver || connected === last) return;
    last = connected;
    listener(connected);
  };
  look();
  const timer = setInterval(look, POLL_INTERVAL);
  addEventListener('online', look);
  addEventListener('offline', look);
  return () => {
    isOver = true;
    clearInterval(timer);
    removeEventListener('online', look);
    removeEventListener('offline', look);
  };
}
