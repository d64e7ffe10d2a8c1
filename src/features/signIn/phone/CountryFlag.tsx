import { TavroText } from '../../../components';
import type { CountryCode } from './countries';

export interface CountryFlagProps {
  code: CountryCode;
}

const LETTER_TO_FLAG = 0x1f1e6 - 'A'.charCodeAt(0);

const emojiOf = (code: CountryCode) =>
  String.fromCodePoint(...[...code].map((letter) => letter.charCodeAt(0) + LETTER_TO_FLAG));

export const CountryFlag = ({ code }: CountryFlagProps) => (
  <TavroText style={{ fontSize: 22, letterSpacing: 0 }}>{emojiOf(code)}</TavroText>
);
