import { disc, line, put, solid } from './draw';
import { type IconTable, mark, tree } from './format';
import { diamondP, pair, place, rimmedDiamondP } from './frames';
import { generalIcons } from './generalIcons';
import { legacyIcons } from './legacyIcons';
import { cuff, thumb } from './shapes/people';
import { beams, carDoor, doorHandle, doorWindow, headlamp } from './shapes/vehicles';
import { whenAsked } from './whenAsked';

const DARK = '#1A1A1A';
const GREY = '#BFBFBF';
const PURPLE = '#382890';

const like = (hand: string, sleeve: string) => tree('0 0 24 24', pair(thumb, hand, cuff, sleeve));
const shaded = (d: string) => `<path d="${d}" fill="${GREY}" stroke="${DARK}" stroke-width="1.5" stroke-linejoin="round"/>`;
const door = (window: string) => mark('37 34', put(carDoor, DARK) + window + put(doorHandle, GREY));

/** What the customer should look after at the end of a ride, and a thumb that says thanks. */
export const checklistIcons = whenAsked(() => ({
  like: like('{@primary}', '{@primary}'),
  likeIcon: like('{@primary}', '{@secondary}'),
  likeIconXml: mark('98 68 0 0 34 34', pair(thumb, '{1}', cuff, '{2}', { box: '0 0 34 34' })),
  door: tree('0 0 37 34', put(carDoor, '{@primary}') + put(doorWindow, '{@primary}') + put(doorHandle, '{@primary}')),
  doorNewStyle: door(put(doorWindow, DARK)),
  lights: tree('0 0 42 34', pair(headlamp, '{fill}', beams, '{fill}'), { fill: '#02CCF4' }),
  lightsNewStyle: mark('42 34', shaded(headlamp.lines!) + put(beams, DARK)),
  window: tree('7 4.7 25.3 11', put(doorWindow, '{fill}'), { fill: '#02CDF5' }),
  windowNewStyle: door(shaded(doorWindow.lines!)),
  popUpX: legacyIcons.popUpX,
  helmetIcon: generalIcons.helmetIcon,
  helmetIcon_xml: mark(
    '50 39',
    solid('M25 1C12.8 1 3 10.6 3 22.4V27.5C3 30.5 5.5 33 8.5 33H21V25C21 21.1 24.1 18 28 18H46.6C44.6 8.3 35.7 1 25 1z', '{1}') +
      `<path d="M28 20.7H47V25.5C47 27.4 45.4 29 43.5 29H23.7V25C23.7 22.6 25.6 20.7 28 20.7z" fill="white" stroke="${PURPLE}"/>` +
      line('M12.5 33.5L15.5 37.8H23', PURPLE, 1.8) +
      disc(13.5, 23.5, 2.2, 'white'),
  ),
  parkingPin: tree('.8 .8 20.4 20.4', diamondP('#EE2664'), { fill: 'none' }),
  parkingIcon_xml: mark('45 45', place(0, 0, rimmedDiamondP('{1}', PURPLE), 1.5)),
}) satisfies IconTable);
