import { screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { texts } from '../../../sandbox/texts';
import { draw, onRoute } from '../../components/testing';
import { http } from '../../data';
import { scriptedApp } from '../../data/scripted/app';
import EditInfo from '../account/screens/EditInfo';
import Packages from '../packages/screens/Packages';
import { readCards } from '../payments/card/readCards';
import Invoices from '../payments/screens/Invoices';
import PaymentSettings from '../payments/screens/PaymentSettings';
import { Profile } from './Profile';

const app = scriptedApp();
const { en } = texts;

/** The server's answer with all fields, but nothing in them. */
const emptied = (answer: unknown) =>
  JSON.parse(
    JSON.stringify(answer, (key, value) =>
      ['customerToken', 'id'].includes(key) || Object(value) === value ? value : null,
    ),
  );

it.each<[string, ComponentType<object>, string | RegExp]>([
  ['the account', EditInfo, en.edit_info_logout],
  ['the packages', Packages, en.packages_empty_text],
  ['the invoices', Invoices, /00\.00$/],
  ['the payment cards', PaymentSettings, en.credit_card_Inactive],
  ['the head of the menu', Profile, en.welcome_text.split(' ')[0]],
])('draws %s from empty fields', async (_, Page, shown) => {
  await app.enter(app.dan);
  app.configure();
  const change = http.interceptors.response.use((response) => ({ ...response, data: emptied(response.data) }));
  await app.store.dispatch(readCards());
  draw(onRoute('page', Page), app);
  expect((await screen.findAllByText(shown)).length).toBeGreaterThan(0);
  expect(screen.queryByText(/null/)).toBeNull();
  http.interceptors.response.eject(change);
});
