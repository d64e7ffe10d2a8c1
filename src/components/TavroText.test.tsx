import { screen } from '@testing-library/react-native';

import { TavroText } from './TavroText';
import { draw } from './testing';
import type { FontWeight } from './text/fontFamily';

it.each<[string, FontWeight | undefined, string, 'ltr' | 'rtl']>([
  ['he', undefined, 'Heebo-Regular', 'rtl'],
  ['he', 600, 'Heebo-SemiBold', 'rtl'],
  ['en', 400, 'Poppins-Regular', 'ltr'],
  ['en', 401, 'Poppins-Medium', 'ltr'],
  ['es', '600', 'Poppins-Medium', 'ltr'],
  ['en', 699, 'Poppins-Medium', 'ltr'],
  ['en', 700, 'Poppins-Bold', 'ltr'],
  ['en', 'bold', 'Poppins-Bold', 'ltr'],
  ['en', 'normal', 'Poppins-Regular', 'ltr'],
  ['en', -1, 'Poppins-Regular', 'ltr'],
])('in "%s" a weight of %s is drawn in %s, %s', (language, fontWeight, fontFamily, writingDirection) => {
  draw(<TavroText fontWeight={fontWeight}>Tavro</TavroText>, { language });
  expect(screen.getByText('Tavro')).toHaveStyle({ fontFamily, writingDirection });
});

it.each([
  ['You are <b> 80m </b> away', 'You are 80m away', '80m'],
  ['<b>Free</b> today', 'Free today', 'Free'],
  ['<b> One </b> and <b> two </b>', 'One and <b> two </b>', 'One'],
  ['Nothing <b> closed', 'Nothing <b> closed', null],
])('draws the first bold span of "%s"', (text, shown, bold) => {
  draw(<TavroText>{text}</TavroText>);
  expect(screen.getByText(shown)).toBeOnTheScreen();
  if (bold) expect(screen.getByText(bold)).toHaveStyle({ fontFamily: 'Poppins-Bold' });
});
