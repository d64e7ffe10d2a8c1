import dayjs, { type ConfigType } from 'dayjs';

import { getCurrent } from '../../core/clock';
import { colors } from '../../core/palette';
import { BannerTime, type BannerTimeProps, countdownText } from './BannerTime';
import { CountDown } from './CountDown';

interface BannerTimerProps extends Pick<BannerTimeProps, 'content' | 'selectedLanguage' | 'style'> {
  until: ConfigType;
  onFinish?: () => void;
  primaryColor?: string;
}

/** Counts down to a moment on the operator's clock. */
export const BannerTimer = ({ until, onFinish, primaryColor, ...banner }: BannerTimerProps) => (
  <BannerTime {...banner} color={primaryColor ? { color: primaryColor } : undefined}>
    <CountDown
      from={dayjs(until).diff(getCurrent(), 'second')}
      color={colors().primary}
      onFinish={onFinish}
      style={countdownText}
    />
  </BannerTime>
);
