import { ScrollView, StyleSheet } from 'react-native';

import { IconButton } from '../../../components';
import { SafeAreaView } from '../../../components/layout/SafeAreaView';
import { conf } from '../../../core/editions';
import { A2B_FLOW_ID, VehicleType } from '../../../core/operatorNumbers';
import { A2AcalcState, A2BcalcState, SecondaryStatusEnum } from '../../../data';
import { legacyIcons } from '../../../icons';
import { Actions, pop } from '../../../navigation/service';
import { useAppSelector, type FlowState } from '../../../store';
import { Checklist } from '../Checklist';
import { isMicroMobility } from '../endPhoto';
import { navigateToEndRideScreen } from '../endRoute';
import { useRideGone } from '../useRideGone';

/**
 * Whether the vehicle has a list to check. Small vehicles have nothing to close, and a ride that pauses can't be ended
 * here.
 */
const hasChecklist = (trip: FlowState) =>
  (trip.projectId === A2B_FLOW_ID ? A2BcalcState : A2AcalcState).isDriving(trip) &&
  trip.secondaryStatus !== SecondaryStatusEnum.StopOver &&
  !isMicroMobility(trip.vType);

/** Opened by a link: reminds the customer what to check before the ride ends. Without a ride it leads to the map. */
export default function BeforeYouLeave() {
  const ride = useAppSelector(({ tavroStateManager }) => tavroStateManager.tavroState.find(hasChecklist)) ?? null;
  useRideGone(ride);
  if (!ride) return null;
  return (
    <SafeAreaView>
      <IconButton
        name="back"
        xml={legacyIcons.arrowLeft(conf.colors.textColor)}
        onPress={() => pop()}
        style={styles.back}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Checklist
          isMoped={ride.vType !== VehicleType.car}
          onEndRidePress={() => navigateToEndRideScreen(ride)}
          onDamageReportPress={() =>
            Actions.addDamage({ cameFrom: 'beforeYouLeave', reservationId: ride.reservationId })
          }
        />
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  back: { alignSelf: 'flex-start', padding: 20 },
  content: { flexGrow: 1, justifyContent: 'center', padding: 16 },
});
