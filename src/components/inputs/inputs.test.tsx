import { fireEvent, screen } from '@testing-library/react-native';

import { Rating } from '../rating/Rating';
import { draw } from '../testing';
import { SearchBox } from './SearchBox';

it('offers to apply a search only when there is one', () => {
  const onApply = jest.fn();
  const box = { placeholder: 'Where to?', apply: 'Apply', onApply };
  draw(<SearchBox {...box} value="" />);
  expect(screen.queryByText('Apply')).toBeNull();
  screen.rerender(<SearchBox {...box} value="Harbour" isLoading />);
  expect(screen.queryByText('Apply')).toBeNull();
  screen.rerender(<SearchBox {...box} value="Harbour" />);
  fireEvent.press(screen.getByText('Apply'));
  expect(onApply).toHaveBeenCalledWith('Harbour');
});

it('rates with the star that was tapped', () => {
  const rated: number[] = [];
  draw(<Rating ratingCount={10} rating={0} onRatingChange={(stars) => rated.push(stars)} />);
  const chosen = () => screen.queryAllByRole('radio', { checked: true });
  expect(chosen()).toHaveLength(0);
  fireEvent.press(screen.getByLabelText('2 stars'));
  fireEvent.press(screen.getByLabelText('9 stars'));
  expect(rated).toEqual([2, 9]);
  expect(chosen()).toEqual([screen.getByLabelText('9 stars')]);
});
