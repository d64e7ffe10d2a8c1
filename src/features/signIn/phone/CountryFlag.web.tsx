import * as flags from 'country-flag-icons/string/3x2';
import { Image } from 'react-native';

import type { CountryFlagProps } from './CountryFlag';

/** Many computers have no flags among their letters, so a browser gets pictures. */
export const CountryFlag = ({ code }: CountryFlagProps) => (
  <Image
    source={{ uri: `data:image/svg+xml,${encodeURIComponent(flags[code])}` }}
    style={{ width: 24, height: 16, borderRadius: 2 }}
  />
);
