import { useImperativeHandle, useMemo, useRef, useState, type Ref } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { IconButton, TavroText, useTexts } from '../../components';
import { BottomSlide, type BottomSlideHandle } from '../../components/sheet/BottomSlide';
import { TapShield } from '../../components/TapShield';
import { conf } from '../../core/editions';
import { hp, wp } from '../../core/sizes';
import { svgIcons } from '../../icons';
import { Actions } from '../../navigation/service';
import { wait } from '../../platform/wait';
import { useAppDispatch } from '../../store';
import { reportPress, type Press } from '../reports/rideReports';

const UNTIL_CLOSED = 800;

export interface SheetRow {
  /** The key of the row's text. */
  text: string;
  fallback?: string;
  color?: string;
  report?: Press;
  /** How many milliseconds the sheet has to close before the row acts. */
  after?: number;
  /** Whether the row acts even when the customer has left the page by then. */
  isFinal?: boolean;
  act: () => void;
}

export interface ActionSheetHandle {
  open(): void;
  close(): void;
}

interface ActionSheetProps {
  ref: Ref<ActionSheetHandle>;
  /** The height as a share of the window. In a low window the rows get the room that they need. */
  height: number;
  note?: string;
  rows: SheetRow[];
}

/** A sheet with what the customer can do during a ride. A pressed row closes the sheet, and then acts. */
export function ActionSheet({ ref, height, note, rows }: ActionSheetProps) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const sheet = useRef<BottomSlideHandle>(null);
  const isTaken = useRef(false);
  const [openings, setOpenings] = useState(0);

  const close = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({
    open() {
      isTaken.current = false;
      setOpenings((before) => before + 1);
      sheet.current?.expand();
    },
    close,
  }));

  const press = async ({ report, after = UNTIL_CLOSED, isFinal, act }: SheetRow) => {
    if (isTaken.current) return;
    isTaken.current = true;
    close();
    const pressedOn = Actions.currentScene();
    const reported = report && dispatch(reportPress(report)).catch(console.warn);
    await wait(after);
    if (isFinal || Actions.currentScene() === pressedOn) act();
    (await reported)?.();
  };

  const needed = HANDLE + (note ? NOTE : 0) + rows.length * (ROW + GAP) + GAP;
  const snapPoints = useMemo(() => [Math.max(hp(height), needed)], [height, needed]);
  return (
    <BottomSlide
      ref={sheet}
      snapPointss={snapPoints}
      content={
        <View style={styles.content}>
          <IconButton
            name="close"
            xml={svgIcons.handleSliderIcon(conf.colors.primary)}
            onPress={close}
            style={styles.handle}
          />
          {note ? <TavroText style={styles.note}>{note}</TavroText> : null}
          {rows.map((row) => {
            const color = row.color ?? conf.colors.textColor;
            return (
              <TouchableOpacity
                key={row.text}
                accessibilityRole="button"
                onPress={() => press(row)}
                style={[styles.row, { borderColor: color }]}
              >
                <TavroText style={[styles.text, { color }]}>{text(row.text, row.fallback)}</TavroText>
              </TouchableOpacity>
            );
          })}
          {/* The rows slide in below the button that opens the sheet: a double tap on "Stop" began a break. */}
          <TapShield over={openings} />
        </View>
      }
    />
  );
}

const HANDLE = 40;
const NOTE = 60;
const ROW = 56;
const GAP = 12;

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: GAP },
  handle: { width: 100, height: HANDLE, marginBottom: -GAP, alignItems: 'center', justifyContent: 'center' },
  note: { height: NOTE - GAP, fontSize: 15, lineHeight: 22, textAlign: 'center', paddingHorizontal: 30 },
  row: {
    width: wp(85),
    height: ROW,
    borderWidth: 1,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
  text: { fontSize: 16, textAlign: 'center' },
});
