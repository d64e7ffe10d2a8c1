import { act, render } from '@testing-library/react-native';

import { scripted } from '../platform/scripted';
import { App } from './App';

it('shows messages while the app is open, once each', async () => {
  scripted.connected = false;
  const news = { title: 'Hi', body: 'A car is free', data: { ab_nc: 'other' } };
  const app = render(<App />);
  await act(async () => {
    scripted.receivePush({ title: 'Shown by another kit', data: { ab_nc: 'com.appboy.push' } });
    scripted.receivePush(news);
  });
  app.unmount();
  scripted.receivePush(news);
  expect(scripted.notifications).toEqual([news]);
});
