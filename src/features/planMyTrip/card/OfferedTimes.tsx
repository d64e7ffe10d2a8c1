import type { ConfigType } from 'dayjs';

import { TimeSpan } from '../../../components/lists/TimeSpan';
import { ink } from '../../../core/ink';
import { generalIcons } from '../../../icons';
import { useAppSelector, type VehicleDetails } from '../../../store';

const DARK = '#1f1f68';
const FADED = 'rgba(31, 31, 104, 0.3)';
const CHANGED = ink.changed;
/** Text in this colour can't be seen on the white card, but takes up its room. */
const UNSEEN = 'white';

/**
 * The times at which the car is free. A wished time that isn't possible is struck out above the one offered instead.
 */
export function OfferedTimes({ item }: { item: VehicleDetails }) {
  const { originalStart, originalEnd } = useAppSelector((state) => state.v2showResultMapReducer);
  const { start, end, isStartFlexiable = false, isEndFlexiable = false } = item;
  const first = (isChanged: boolean, offered: ConfigType, asked: ConfigType) =>
    isChanged ? { time: asked, color: FADED, isStruck: true } : { time: offered, color: DARK };
  const second = (isChanged: boolean, time: ConfigType) => ({ time: isChanged ? time : null, color: CHANGED });
  return (
    <>
      <TimeSpan
        kind="dateHourDot"
        start={first(isStartFlexiable, start, originalStart)}
        end={first(isEndFlexiable, end, originalEnd)}
        logo={generalIcons.tavroLogoPale()}
      />
      {(isStartFlexiable || isEndFlexiable) && (
        <TimeSpan
          kind="dateHourDot"
          start={second(isStartFlexiable, start)}
          end={second(isEndFlexiable, end)}
          logo={generalIcons.tavroLogoPale(isStartFlexiable && isEndFlexiable ? '#f12663' : UNSEEN)}
        />
      )}
    </>
  );
}
