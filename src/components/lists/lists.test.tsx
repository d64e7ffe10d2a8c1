import { fireEvent, screen } from '@testing-library/react-native';

import { ink } from '../../core/ink';
import { setColors } from '../../core/palette';
import { legacyIcons } from '../../icons';
import { draw } from '../testing';
import { displayFeatureByOperator } from './editionSwitch';
import { ListItemContainer, type ListItemContainerProps } from './ListItemContainer';

const navy = '#1f1f68';

beforeEach(() => setColors());

it.each<[string, ListItemContainerProps['iconRight'], object]>([
  ['no icon', undefined, { fontSize: 13, color: ink.error }],
  [
    'the old design’s icon',
    displayFeatureByOperator(null, { name: 'smallRightArrow' }),
    { fontSize: 13, color: ink.error },
  ],
  ['an icon without a name', {}, { fontSize: 11, color: navy }],
  ['an icon', { name: 'smallRightArrow' }, { fontSize: 11, color: navy }],
])('draws the right text beside %s', (_, iconRight, style) => {
  draw(<ListItemContainer title="Ride" itemRight="12:30" iconRight={iconRight} svgs={legacyIcons} />);
  expect(screen.getByText('12:30')).toHaveStyle(style);
});

it('stands at the left in Hebrew too, and ends its sentences where Hebrew ends them', () => {
  draw(<ListItemContainer title="רכב כחול." subtitle="הרכב מחכה." />, { language: 'he' });
  const style = { textAlign: 'left', writingDirection: 'auto' } as const;
  expect(screen.getByText('רכב כחול.')).toHaveStyle(style);
  expect(screen.getByText('הרכב מחכה.')).toHaveStyle(style);
});

it('can be pressed where it has an action, and nowhere else', () => {
  const onLeftIconPress = jest.fn();
  const row = { title: 'Ride', itemRight: 'Details', icon: 'calendar', svgs: legacyIcons };
  draw(<ListItemContainer {...row} onLeftIconPress={onLeftIconPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Ride' }));
  expect(onLeftIconPress).toHaveBeenCalled();
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

it('marks what was cancelled, shows that it loads, and vanishes on request', () => {
  const row = { title: 'Ride', subtitle: 'Monday', itemRight: '12:30' };
  draw(<ListItemContainer {...row} isCancel="canceled" loading />);
  expect(screen.getByText('canceled')).toBeOnTheScreen();
  expect(screen.getByText('|')).toBeOnTheScreen();
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  expect(screen.queryByText('12:30')).toBeNull();
  screen.rerender(<ListItemContainer {...row} isCancel="canceled" isBadge rcIf={() => true} />);
  expect(screen.queryByText('|')).toBeNull();
  screen.rerender(<ListItemContainer {...row} rcIf={() => false} />);
  expect(screen.queryByText('Ride')).toBeNull();
});
