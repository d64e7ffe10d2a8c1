import { createContext, useContext, useEffect, useState } from 'react';
import { Modal as PhoneModal, StyleSheet, View, type ModalProps } from 'react-native';

/** How long a modal needs to come or to leave. */
export const WAY_OUT = { none: 100, fade: 500, slide: 500 };

/** The modals in the order of their turns, each as a function that begins its turn. The first one's has begun. */
const line: (() => void)[] = [];

const InsideModal = createContext(false);

/**
 * An iPhone never shows a modal that opens while another is there or still on its way out, so here it waits for its
 * turn. What opens inside a modal stands on top of that. A modal that should close while it still comes up would never
 * leave, and lie unseen over the whole app: it stays until it is there.
 */
export function ModalInTurn({ visible: isWanted = true, animationType = 'none', children, ...rest }: ModalProps) {
  const isInside = useContext(InsideModal);
  const [hasTurn, setTurn] = useState(false);
  const [isComing, setComing] = useState(false);
  const visible = isWanted || isComing;

  useEffect(() => {
    if (!visible || isInside) return undefined;
    const begin = () => {
      setTurn(true);
      setComing(true);
      setTimeout(() => setComing(false), WAY_OUT[animationType]);
    };
    line.push(begin);
    if (line[0] === begin) begin();

    const leave = () => {
      const wasFirst = line[0] === begin;
      line.splice(line.indexOf(begin), 1);
      if (wasFirst) line[0]?.();
    };
    return () => {
      setTurn(false);
      if (line[0] === begin) setTimeout(leave, WAY_OUT[animationType]);
      else leave();
    };
  }, [visible, isInside, animationType]);

  return (
    <PhoneModal {...rest} animationType={animationType} visible={visible && (hasTurn || isInside)}>
      {/* Not even a press may take it away before it is there: some pages stop drawing a modal that is answered. */}
      <View pointerEvents={isComing ? 'none' : 'auto'} style={styles.whole}>
        <InsideModal value={true}>{children}</InsideModal>
      </View>
    </PhoneModal>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
