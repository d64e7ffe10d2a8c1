import { useRef, useState } from 'react';
import {
  FlatList,
  Keyboard,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { hairline, softGround } from '../../core/ink';
import { Modal } from '../Modal';
import { TavroText } from '../TavroText';
import { useLabels } from '../text/labels';

export interface DropDownProps {
  /** What a screen reader calls the list. */
  name: string;
  options: string[];
  index: number;
  onSelect: (index: number) => void;
  onOpen?: () => void;
  /** Shown in place of the chosen option. */
  placeholder?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

const ROW = 44;
const ROWS = 5;
const MARGIN = 8;
const EDGE = 1;

/** Shows the chosen option; a press opens the list of all at its place. */
export function DropDown({ name, options, index, onSelect, onOpen, placeholder, disabled, style }: DropDownProps) {
  const label = useLabels();
  const { width, height } = useWindowDimensions();
  const field = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const [place, setPlace] = useState({ top: height / 3, left: width / 4, width: width / 2 });
  const chosen = options[index] ?? placeholder;
  const listHeight = Math.min(options.length, ROWS) * ROW + 2 * EDGE;

  const open = () => {
    onOpen?.();
    // On iPhones the keyboard would stay and cover the list.
    Keyboard.dismiss();
    field.current?.measureInWindow((x, y, ownWidth) =>
      setPlace({ left: x, top: Math.max(MARGIN, Math.min(y, height - listHeight - MARGIN)), width: ownWidth }),
    );
    setOpen(true);
  };
  const choose = (chosenIndex: number) => {
    setOpen(false);
    onSelect(chosenIndex);
  };

  return (
    <>
      <TouchableOpacity
        ref={field}
        accessibilityRole="combobox"
        accessibilityLabel={`${name}: ${chosen}`}
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={open}
        style={[styles.field, style]}
      >
        <TavroText fontWeight="600" numberOfLines={1} style={styles.chosen}>
          {chosen}
        </TavroText>
      </TouchableOpacity>
      <Modal visible={isOpen} transparent statusBarTranslucent onRequestClose={() => setOpen(false)} aria-label={name}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={label('close')}
          activeOpacity={1}
          onPress={() => setOpen(false)}
          style={StyleSheet.absoluteFill}
        />
        <FlatList
          data={options}
          keyExtractor={(option, position) => `${position} ${option}`}
          getItemLayout={(_, position) => ({ length: ROW, offset: ROW * position, index: position })}
          initialScrollIndex={Math.max(0, Math.min(index - 2, options.length - ROWS))}
          style={[styles.list, place, { height: listHeight }]}
          renderItem={({ item, index: position }) => (
            <TouchableOpacity
              accessibilityRole="menuitem"
              aria-selected={position === index}
              onPress={() => choose(position)}
              style={[styles.row, position === index && styles.selected]}
            >
              <TavroText fontWeight={position === index ? '600' : '400'} style={styles.chosen}>
                {item}
              </TavroText>
            </TouchableOpacity>
          )}
        />
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  field: { minHeight: ROW, justifyContent: 'center' },
  chosen: { fontSize: 14, textAlign: 'center' },
  list: {
    position: 'absolute',
    flexGrow: 0,
    borderRadius: 12,
    // Android draws shadows from its release 9 on.
    borderWidth: EDGE,
    borderColor: hairline,
    backgroundColor: 'white',
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.2)',
  },
  row: { height: ROW, justifyContent: 'center', paddingHorizontal: 8 },
  selected: { backgroundColor: softGround },
});
