import { StyleSheet, View } from 'react-native';

import { IconButton, TavroText, useTexts } from '../../components';
import { conf } from '../../core/editions';
import { onPrimary } from '../../core/ink';
import { svgIcons } from '../../icons';
import { Actions } from '../../navigation/service';
import type { FlowState } from '../../store';
import { rideStart } from '../trip/rideStart';
import { RideTime } from '../trip/TripTimes';
import { headerBar } from './headerLook';

/** The header of a one-way ride: its duration, and the way back to the map. */
export function HeaderActiveRideA2B({ trip }: { trip: FlowState }) {
  const text = useTexts();
  return (
    <View style={[styles.bar, { backgroundColor: conf.colors.primary }]}>
      <IconButton
        name="back"
        xml={svgIcons.backIcon(onPrimary)}
        activeOpacity={0.5}
        onPress={() => Actions.main({ type: 'reset' })}
        style={styles.back}
      />
      <View>
        <RideTime start={rideStart(trip)} color={onPrimary} />
        <TavroText style={styles.title}>{text('active_ride')}</TavroText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { ...headerBar, justifyContent: 'center' },
  back: { position: 'absolute', left: 10, padding: 14 },
  title: { fontSize: 15, color: onPrimary, textAlign: 'center' },
});
