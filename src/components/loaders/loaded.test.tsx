import { act, fireEvent, screen } from '@testing-library/react-native';

import { TavroText } from '../TavroText';
import { draw } from '../testing';
import { Loaded } from './Loaded';
import { useLoading } from './useLoading';

type Answer = (hasCome: boolean) => void;

function Page({ load }: { load: () => Promise<boolean> }) {
  return (
    <Loaded loading={useLoading(load)}>
      <TavroText>Here</TavroText>
    </Loaded>
  );
}

it('shows what has come, and offers another try for what has not; an overtaken answer counts no more', async () => {
  const answers: Answer[] = [];
  const slow = () => new Promise<boolean>((resolve) => answers.push(resolve));
  const other = () => new Promise<boolean>((resolve) => answers.push(resolve));
  const { rerender } = draw(<Page load={slow} />);
  rerender(<Page load={other} />);
  await act(async () => answers[0](true));
  expect(screen.queryByText('Here')).toBeNull();
  await act(async () => answers[1](false));
  fireEvent.press(screen.getByText('Try again'));
  expect(screen.queryByText('Try again')).toBeNull();
  await act(async () => answers[2](true));
  expect(screen.getByText('Here')).toBeVisible();
});
