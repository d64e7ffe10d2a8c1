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
  const pass = () => act(() => jest.advanceTimersByTime(WAY_OUT.none));
  const { rerender } = render(<Popups open={['work', 'error']} />);
  expect(shown()).toEqual(['work']);
  rerender(<Popups open={['work', 'work date', 'error']} />);
  expect(shown()).toEqual(['work', 'work date']);
  pass();
  rerender(<Popups open={['error']} />);
  expect(shown()).toEqual([]);
  pass();
  expect(shown()).toEqual(['error']);
  // A modal that should close while it still comes up stays until it is there.
  rerender(<Popups open={[]} />);
  expect(shown()).toEqual(['error']);
  pass();
  expect(shown()).toEqual([]);
  // A modal that opens again at once has to wait until it has left.
  rerender(<Popups open={['error']} />);
  expect(shown()).toEqual([]);
  pass();
  expect(shown()).toEqual(['error']);
});
