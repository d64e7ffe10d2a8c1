import dayjs, { type ConfigType } from 'dayjs';

import { getCurrent } from '../../core/clock';
import { colors } from '../../core/palette';
import { BannerTime, type BannerTimeProps, countdownText } from './BannerTime';
import { CountDown } from './CountDown';

interface BannerStopperProps extends Pick<BannerTimeProps, 'content' | 'style'> {
  start: ConfigType;
}

/** Counts up from a moment on the operator's clock. */
export function BannerStopper({ start, ...banner }: BannerStopperProps) {
  const color = colors().secondary;
  return (
    <BannerTime {...banner} color={{ color }}>
      <CountDown up from={dayjs(getCurrent()).diff(start, 'second')} color={color} style={countdownText} />
    </BannerTime>
  );
}
