import type { FastifyInstance } from 'fastify';
import { flag, record } from './call';
import { ages, judge, registrations } from './world/registrations';
import type { World } from './world/world';

/** What the switches show: how new registrations are judged, and which have begun. */
const report = (world: World) => ({
  ...judge(world),
  ages: ages(world).length,
  newcomers: [...registrations(world)].map(([{ phones }, { state, handedIn = 0 }]) => ({
    phone: phones[0],
    stage: state.registrationStage,
    handedIn,
  })),
});

export function addRegistrationSwitches(app: FastifyInstance, current: () => World) {
  app.get('/sandbox/registration', () => report(current()));
  app.post('/sandbox/registration', ({ body }) => {
    const world = current();
    const { seconds, hasWorkflow, ...words } = record(body);
    Object.assign(judge(world), words);
    if (seconds !== undefined) judge(world).seconds = Number(seconds);
    if (hasWorkflow !== undefined) judge(world).hasWorkflow = flag(hasWorkflow);
    return report(world);
  });
}
