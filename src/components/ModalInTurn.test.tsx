import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ModalInTurn as Modal, WAY_OUT } from './ModalInTurn';

const Popups = ({ open }: { open: string[] }) =>
  ['work', 'error'].map((name) => (
    <Modal key={name} visible={open.includes(name)}>
      <Text>{name}</Text>
      <Modal visible={open.includes(`${name} date`)}>
        <Text>{`${name} date`}</Text>
      </Modal>
    </Modal>
  ));

it('shows one modal of an iPhone after the other, and what opens inside one at once', () => {
  jest.useFakeTimers();
  const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children);
  const { rerender } = render(<Popups open={['work', 'error']} />);
  expect(shown()).toEqual(['work']);
  rerender(<Popups open={['work', 'work date', 'error']} />);
  expect(shown()).toEqual(['work', 'work date']);
  rerender(<Popups open={['error']} />);
  expect(shown()).toEqual([]);
  act(() => jest.advanceTimersByTime(WAY_OUT.none));
  expect(shown()).toEqual(['error']);
  // One that opens again at once has to wait for itself.
  rerender(<Popups open={[]} />);
  rerender(<Popups open={['error']} />);
  expect(shown()).toEqual([]);
  act(() => jest.advanceTimersByTime(WAY_OUT.none));
  expect(shown()).toEqual(['error']);
});
