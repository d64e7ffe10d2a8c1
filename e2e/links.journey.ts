import { texts } from '../sandbox/texts';
import { registrations } from '../sandbox/world/registrations';
import { stepsOfNewcomer } from './newcomer';
import { arriveAt, openTown } from './phone';
import { press } from './steps';

const CAR_NEARBY = 1156;
const words = texts.en;

const town = openTown();

/** The steps that an invited driver has too. */
const ASKED = /phone|verify|personal|address|Scan|PinCode|Qualified/;

const newcomer = () => [...registrations(town.operator.world)][0];

it('lets an invited driver register, for whom somebody else pays', async () => {
  const { token } = town.people.maya;
  const screen = 'secondaryDriverReg';
  const campaign = { link: `tavro://${screen}`, screen_name: screen, customerToken: token, customerName: 'Maya+Oren' };
  const page = await town.phone({ campaign });
  await arriveAt(page, 'secondaryDriverPreOnboarding');
  await page.getByText('Maya Oren').waitFor();
  await press(page, words.phone_verification_continue_button);

  const steps = stepsOfNewcomer({
    ...words,
    onfido_personal_details_reg_email: words.onfido_personal_details_reg_email_secondary_driver,
  });
  for (const { route, does } of steps.filter((step) => ASKED.test(step.route))) {
    await arriveAt(
      page,
      route.replace(/^[a-z]/, (letter) => `secondaryReg${letter.toUpperCase()}`),
    );
    await does(page, town);
    if (route === 'howToScanLong') await press(page, 'Complete');
  }
  await arriveAt(page, 'main');
  await page.getByTestId(`a2B ${CAR_NEARBY}`).waitFor();
  const [lia, { form }] = newcomer();
  expect([form.CustomerToken, lia.pin, lia.data.accountDetails]).toEqual([token, '0123', null]);
});

it('registers somebody with a card alone, by the plan of the region that the link names', async () => {
  const campaign = { registrationType: 'shortRegistration', region: 'ostrel' };
  const page = await town.phone({ edition: 'vantik.Tavro.ostrel', campaign });
  const routes: Record<string, string> = {
    phoneVerificationLong: 'phoneVerificationLong',
    verifyCodeLong: 'verifyCodeShort',
    personalDetailsLong: 'personalDetailsShort',
    paymentMethodLong: 'paymentMethodShort',
    CustomerQualified: 'thankYouShort',
  };
  for (const { route, does } of stepsOfNewcomer(words, '7912 3451').filter((step) => step.route in routes)) {
    await arriveAt(page, routes[route]);
    await does(page, town);
  }
  await arriveAt(page, 'main');
  const [{ data }] = newcomer();
  expect([data.personal.pricePlanId, data.accountDetails?.creditCardList.length]).toEqual([31, 1]);
});
