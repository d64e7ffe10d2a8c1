import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';

import { page } from '../../../__mocks__/@gorhom/bottom-sheet';
import { scripted } from '../../platform/scripted';
import { TavroText } from '../TavroText';
import { draw, onRoute } from '../testing';
import { BottomSlide, type BottomSlideHandle } from './BottomSlide';
import { FlagSheet } from './FlagSheet';
import { CoverablePage } from './OverPage';

function Page() {
  const [isOpen, setOpen] = useState(false);
  const [count, setCount] = useState(1);
  return (
    <>
      <TavroText onPress={() => setOpen(true)}>Page</TavroText>
      <FlagSheet isOpen={isOpen}>
        <TavroText onPress={() => setCount(count + 1)}>{`Sheet ${count}`}</TavroText>
        <TavroText onPress={() => setOpen(false)}>Close</TavroText>
      </FlagSheet>
    </>
  );
}

it('keeps the page out of reach while a sheet covers it', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const Covered = () => (
    <CoverablePage>
      <Page />
    </CoverablePage>
  );
  draw(onRoute('page', Covered));
  await act(async () => {});
  fireEvent.press(screen.getByText('Page'));
  expect(screen.queryByText('Page')).toBeNull();
  fireEvent.press(screen.getByText('Sheet 1'));
  screen.getByText('Sheet 2');
  fireEvent.press(screen.getByText('Close'));
  expect(screen.queryByText(/Sheet/)).toBeNull();
  screen.getByText('Page');
});

it('opens as soon as it can for whoever asks too early, unless he has changed his mind', async () => {
  const sheet = createRef<BottomSlideHandle>();
  draw(<BottomSlide ref={sheet} content={<TavroText>Card</TavroText>} />);
  const askEarly = async (regrets: boolean) => {
    page.isMeasured = false;
    act(() => sheet.current!.expand());
    if (regrets) act(() => sheet.current!.close());
    page.isMeasured = true;
    await act(() => new Promise((later) => setTimeout(later, 250)));
  };
  await askEarly(true);
  expect(screen.queryByText('Card')).toBeNull();
  await askEarly(false);
  screen.getByText('Card');
});

it('closes before its page when the phone’s back button is pressed', () => {
  const sheet = createRef<BottomSlideHandle>();
  draw(<BottomSlide ref={sheet} content={<TavroText>Card</TavroText>} />);
  act(() => sheet.current!.expand());
  screen.getByText('Card');
  const taken: boolean[] = [];
  for (let presses = 0; presses < 2; presses += 1) act(() => void taken.push(scripted.pressBack()));
  expect(taken).toEqual([true, false]);
  expect(screen.queryByText('Card')).toBeNull();

  page.isSliding = true;
  act(() => sheet.current!.expand());
  act(() => sheet.current!.close());
  page.isSliding = false;
  expect(scripted.pressBack()).toBe(false);

  // Opened again before it was gone.
  act(() => sheet.current!.expand());
  page.isSliding = true;
  act(() => sheet.current!.close());
  act(() => sheet.current!.expand());
  page.isSliding = false;
  act(() => void taken.push(scripted.pressBack()));
  expect(taken.pop()).toBe(true);
});
