import { UserRepository } from '../../../data';
import { restart } from '../../../platform/restart';
import { storage } from '../../../platform/storage';

/** What the phone stores for each choice. With null it stores nothing. */
const kept = {
  pod1: { isStage: 'true', whichPod: 'pod1' },
  pod2: { isStage: 'true', whichPod: 'pod2' },
  stage: { isStage: 'true', whichPod: null },
  prod: { isStage: null, whichPod: null },
};

export type Environment = keyof typeof kept;

const keep = (key: string, value: string | null) =>
  value === null ? storage.removeItem(key) : storage.setItem(key, value);

export async function readEnvironment(): Promise<string> {
  const [isStage, pod] = [await storage.getItem('isStage'), await storage.getItem('whichPod')];
  return pod || (isStage === 'true' ? 'stage' : 'prod');
}

/** Signs out first: tokens must never reach the servers of another environment. */
export async function chooseEnvironment(environment: Environment) {
  await UserRepository.logout();
  for (const [key, value] of Object.entries(kept[environment])) await keep(key, value);
  await storage.removeItem('Admin');
  // Shows the tutorial as after an installation. The backup of the configuration would keep it away.
  await storage.setItem('isFirstInstall', 'true');
  restart();
}
