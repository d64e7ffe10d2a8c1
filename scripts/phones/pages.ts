import { startOperator } from '../../sandbox/server';
import { people, type Customer } from '../../sandbox/world/customers';
import { everything, type Shot } from '../scenes';
import type { System } from './below';
import { Phone } from './phone';

const HOME = 'main';
/** How long to wait for a page. Some never stop loading. */
const SOON = 1500;
const FAILED = /could not be loaded\.$/;

/** Opens a page from the map. Fails when something is wrong with it. */
async function tryPage(phone: Phone, { route, from = HOME, press, answer, ...scene }: Shot) {
  phone.open({ name: from });
  await phone.arriveAt(from);
  const before = phone.texts;
  phone.open({ ...scene, name: route });
  if (press) await phone.pressMarker(press);
  if (answer) await phone.answer(answer);
  await phone.arriveAt(route.split('.').at(-1)!);
  const isFilled = await phone.until(() => phone.texts.some((text) => !before.includes(text)));
  await phone.until(() => !phone.isLoading, SOON);
  phone.failOnProblem();
  const failure = isFilled ? phone.texts.find((text) => FAILED.test(text)) : 'It shows nothing';
  if (failure) throw new Error(failure);
}

/** Opens every page, state and popup, and prints what is wrong. */
export async function tryPages(system: System, code: string, chosen: string[]) {
  const operator = await startOperator();
  const start = async (customer?: Customer) => {
    const phone = new Phone(system, code, operator, customer);
    await phone.arriveAt(HOME);
    // The next answer would replace the trip that a scene has put into the store.
    phone.held = 'GetState';
    return phone;
  };
  const { maya } = people(operator.world);
  const guest = await start();
  let customer = await start(maya);
  const faults: string[] = [];
  // The map is open already.
  const shots = everything(operator).filter(({ file }) => file !== HOME && (!chosen.length || chosen.includes(file)));
  if (!shots.length) throw new Error('no page has this name');
  for (const shot of shots) {
    await tryPage(shot.isForGuests ? guest : customer, shot).catch(({ message }) =>
      faults.push(`${shot.file}: ${message}`),
    );
    if (shot.route !== HOME) continue;
    // Popups that are open now would cover the next pages.
    customer.switchOff();
    customer = await start(maya);
  }
  return faults;
}
