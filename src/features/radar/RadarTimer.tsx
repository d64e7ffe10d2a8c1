import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';

import { TavroText, useTexts } from '../../components';
import { conf } from '../../core/editions';
import { useAppSelector } from '../../store';

/** Says until when the search runs, or how long a new one would run. */
export function RadarTimer() {
  const text = useTexts();
  const { isActive, endDate, radarSettings } = useAppSelector(({ radar }) => radar);
  return (
    <TavroText style={styles.text}>
      {isActive
        ? `${text('active_radar_timer_text')} ${endDate ? dayjs(endDate).format('HH:mm') : ''}`
        : text('set_radar_timer_text').replace('60', String(radarSettings.searchExpirationInMinutes))}
    </TavroText>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 14, textAlign: 'center', color: conf.colors.textColor, marginBottom: 12 },
});
