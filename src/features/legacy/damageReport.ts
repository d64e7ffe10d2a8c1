import { VehicleType } from '../../core/operatorNumbers';
import { callServer, DamageRepository } from '../../data';
import { Actions } from '../../navigation/service';
import { wait } from '../../platform/wait';
import { DamageReportActionTypes as Damage, type AppThunk, type DamageEntry } from '../../store';
import { navigateToDrivingScreen } from '../trip/navigateToDrivingScreen';
import { tells } from './tells';

const UNTIL_NEXT_SCREEN = 1000;

/** The first damage report. What riders see now is that of `damageReport/`. */
type Ride = [carId: number, projectId: number, reservationId: number, flow: unknown, vType: number];

const arrived = (serverReport: DamageEntry[]) => ({
  type: Damage.GET_DAMAGES_REPORT_SUCCESS,
  enums: null,
  report: serverReport,
  pendingReport: serverReport.filter(({ isPending }) => isPending),
  serverReport,
});

const load = (...[carId, projectId, reservationId, , vType]: Ride) =>
  callServer(() => DamageRepository.getCarDamageReportV2(carId, reservationId, projectId, vType), {
    succeeded: arrived,
    failed: { type: Damage.GET_DAMAGES_REPORT_ERROR },
    refusals: 'untold',
  });

export const getCarDamagesReport =
  (...ride: Ride): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: Damage.INIT_DAMAGES_REPORT });
    await dispatch(load(...ride));
  };

export const onDamageReportListConnectionErrorPressed =
  (...ride: Ride): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: Damage.ON_CONNECTION_ERROR_PRESSED });
    await dispatch(load(...ride));
  };

export const dismissDamageReportConnectionErrorPopup = tells(Damage.CONFIRM_DAMAGE_REPORT_CONNECTION_ERROR_DISMISS);

export const openDamageReportScreen =
  (selectedReport: DamageEntry): AppThunk =>
  (dispatch) => {
    dispatch({ type: Damage.OPEN_DAMAGE_REPORT_SCREEN, selectedReport });
    Actions.navigateTo('damageReportScreen');
  };

export const confirmDamagesReport =
  (...[carId, projectId, reservationId, , vType]: Ride): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const approved = await dispatch(
      callServer(() => DamageRepository.confirmDamagesReportV2(carId, reservationId, projectId), {
        began: { type: Damage.CONFIRM_DAMAGE_REPORT },
        succeeded: { type: Damage.CONFIRM_DAMAGE_REPORT_SUCCESS },
        failed: { type: Damage.CONFIRM_DAMAGE_REPORT_ERROR },
        refusals: 'untold',
      }),
    );
    if (!approved) return;
    await wait(UNTIL_NEXT_SCREEN);
    if (vType === VehicleType.moped) {
      dispatch({ type: Damage.OPEN_HELMET_POP_UP });
      return;
    }
    dispatch({ type: Damage.DRIVING_RIGHT_AFTER_DAMAGE_REPORT, isJustAfterDamageReport: true });
    navigateToDrivingScreen(null, projectId, vType);
  };
