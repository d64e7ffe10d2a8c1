import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { Field, FormPage, isEmpty, SceneHeader, useFields, useTexts } from '../../../components';
import { Actions } from '../../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../../store';
import { showErrorMessage } from '../scanFlags';
import { useVehicleCode } from '../useVehicleCode';

/** For vehicles whose code can't be read, and phones without a camera. */
export default function TypeVehicleCode() {
  const text = useTexts();
  const { values, fields, isRight } = useFields({ code: { isWrong: isEmpty } });
  const dispatch = useAppDispatch();
  const { isLoading, qrErrorMessage } = useAppSelector(({ unlockVehicle }) => unlockVehicle);
  const { submit, isUnlocking } = useVehicleCode(false);
  useEffect(() => {
    dispatch(showErrorMessage(null));
  }, [dispatch, values.code]);
  return (
    <>
      <SceneHeader title="scan_bike_qr_insert_code_v2" onPress={() => Actions.pop()} />
      <FormPage
        button={text(isUnlocking ? 'driving_unlock_doors' : 'insert_code_find_vehicle')}
        isReady={isRight}
        isLoading={isLoading}
        onSubmit={() => void submit(values.code.trim())}
      >
        <Field
          isLast
          autoFocus
          autoCorrect={false}
          autoCapitalize="characters"
          field={{ ...fields.code, isWrong: !!qrErrorMessage, message: qrErrorMessage ?? '' }}
          label={text('scan_bike_qr_insert_code_v2_explenation')}
          style={styles.code}
        />
      </FormPage>
    </>
  );
}

const styles = StyleSheet.create({
  code: { fontSize: 22, textAlign: 'center' },
});
