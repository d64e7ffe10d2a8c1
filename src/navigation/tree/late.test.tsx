import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { rootReducer } from '../../store';
import { late } from './late';

it('fetches a page at the next try when the first one failed', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const file = { default: ({ name }: { name: string }) => <Text>Hello {name}</Text> };
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(file);
  const Page = late<{ name: string }>(load);
  render(
    <Provider store={createStore(rootReducer)}>
      <Page name="Maya" />
    </Provider>,
  );
  fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText('Hello Maya');
});
