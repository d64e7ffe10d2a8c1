import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text, useTexts } from '../../../components';
import { FlagSheet } from '../../../components/sheet/FlagSheet';
import { conf } from '../../../core/editions';
import { resetBleBottomSheet, useAppDispatch, type RootState } from '../../../store';
import { BackgroundComponent } from './BackgroundComponent';
import { bleBottomSheetStates, type SheetRow } from './bleBottomSheetStates';
import { CloseProgressButton } from './CloseProgressButton';
import { FooterComponent } from './FooterComponent';
import { SheetPicture } from './SheetPicture';
import { closeDoorsSheet } from './tellDoors';

const UNTIL_CLOSED = 10_000;

type BleBottomSheetProps = RootState['bleBottomSheet'];

/**
 * Shows how locking and unlocking goes, and what to do when Bluetooth can't be used. It draws the store's slice as it
 * is. To show something here, call `tellDoors`.
 */
export function BleBottomSheet({
  isVisable,
  bleBottomSheetState,
  callbackAction,
  callbackSubAction,
}: BleBottomSheetProps) {
  const text = useTexts();
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (!isVisable) dispatch(resetBleBottomSheet());
  }, [isVisable, dispatch]);

  const states: Record<string, SheetRow | undefined> = bleBottomSheetStates;
  const row = bleBottomSheetState && isVisable ? states[bleBottomSheetState] : undefined;
  if (!row) return null;

  return (
    <FlagSheet isOpen backdrop={BackgroundComponent} style={styles.content}>
      <View style={styles.close}>
        {row.close && (
          <CloseProgressButton
            key={bleBottomSheetState}
            progress={100}
            state={row.close}
            duration={UNTIL_CLOSED}
            size={50}
            color={conf.colors.button}
            handlePress={closeDoorsSheet}
          />
        )}
      </View>
      <SheetPicture name={row.image} isAnimation={row.isAnimation} />
      <View aria-live="polite" style={styles.texts}>
        <Text fontWeight="semi" style={styles.title}>
          {text(row.title)}
        </Text>
        <Text style={styles.subtitle}>{text(row.subtitle)}</Text>
      </View>
      <FooterComponent
        action={row.action ? text(row.action) : ''}
        subaction={row.subaction ? text(row.subaction) : ''}
        callbackAction={row.isDone ? closeDoorsSheet : callbackAction}
        callbackSubAction={row.isDone ? callbackAction : callbackSubAction}
      />
    </FlagSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  close: { height: 50, alignSelf: 'stretch', alignItems: 'flex-end', marginTop: 8, paddingRight: 8 },
  texts: { alignSelf: 'stretch', alignItems: 'center' },
  title: { fontSize: 24, textAlign: 'center', marginTop: 12, marginHorizontal: 16 },
  subtitle: { fontSize: 14, textAlign: 'center', maxWidth: '82%', marginTop: 8 },
});
