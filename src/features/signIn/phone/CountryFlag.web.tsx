import * as flags from 'country-flag-icons/string/3x2';
import { Image } from 'react-native';

import type { CountryFlagProps } from './CountryFlag';

/** Browsers get pictures, since the fonts of many computers have no flags. */
export const CountryFlag = ({ code }: CountryFlagProps) => (
  <Image
    source={{ uri: `data:image/svg+xml,${encodeURIComponent(flags[code])}` }}
    style={{ width: 24, height: 16, borderRadius: 2 }}
  />
);
