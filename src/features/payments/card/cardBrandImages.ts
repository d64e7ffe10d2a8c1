import { disc } from '../../../icons/draw';
import { picture } from '../../../icons/popupPictures';

const WIDTH = 64;
const HEIGHT = 40;
const GREY = '#b9bdc9';

const ground = (color: string) =>
  `<rect x="1" y="1" width="${WIDTH - 2}" height="${HEIGHT - 2}" rx="6" fill="${color}"/>`;

const name = (letters: string, size = 11) =>
  `<text x="32" y="25" font-family="Arial, sans-serif" font-weight="bold" font-size="${size}" text-anchor="middle" fill="#fff">${letters}</text>`;

/** A magnetic strip and a chip, for cards whose brand isn't known. */
const plain =
  '<path d="M1 10h62v6H1z" fill="#fff" opacity=".5"/><rect x="8" y="22" width="12" height="9" rx="2" fill="#fff"/>';

const two = (left: string, right: string) => disc(26, 20, 10, left) + `<g opacity=".85">${disc(38, 20, 10, right)}</g>`;

const look = (color: string, body: string, inactive = body) => ({
  active: picture(WIDTH, HEIGHT, ground(color) + body),
  inactive: picture(WIDTH, HEIGHT, ground(GREY) + inactive),
});

const pale = two('#ffffff', '#e6e8ee');

/** A picture for each brand of cards, as the server names them, and a paler one for cards that aren't in use. */
export const cardBrandImages: Record<string, ReturnType<typeof look>> = {
  Visa: look('#1a2b8c', name('VISA', 15)),
  MasterCard: look('#2b2b33', two('#e23b35', '#f4a534'), pale),
  AmericanExpress: look('#1f72b8', name('AMEX', 13)),
  Isracard: look('#3a5fc8', plain),
  Maestro: look('#23355c', two('#3c8fd9', '#e23b35'), pale),
  JCB: look('#1d6b47', name('JCB', 14)),
  Discover: look('#d9701e', name('DISCOVER', 10)),
  Diners: look('#2c6ea3', name('DINERS', 11)),
  CartesBancaires: look('#14634f', name('CB', 16)),
  SEPA: look('#1b4a9c', name('SEPA', 14)),
  other: look('#3a5fc8', plain),
};
