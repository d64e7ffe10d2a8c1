import { act, screen } from '@testing-library/react-native';

import { scripted } from '../../platform/scripted';
import { TavroText } from '../TavroText';
import { draw } from '../testing';

it('shows translation keys when a developer asked for them', async () => {
  scripted.stored.set('isTransMod', 'true');
  const translations = { main_title: 'Map', second_title: 'Map' };
  const { rerender } = draw(<TavroText>Map</TavroText>, { translations });
  await act(async () => undefined);
  const again = (
    <>
      <TavroText>Map</TavroText>
      <TavroText>Unknown</TavroText>
      <TavroText testID="number">{7}</TavroText>
    </>
  );
  rerender(again);
  expect(screen.getByText('main_title ', { normalizer: (text) => text })).toBeOnTheScreen();
  expect(screen.getByText('Unknown')).toBeOnTheScreen();
  expect(screen.getByTestId('number')).toHaveTextContent('');
});
