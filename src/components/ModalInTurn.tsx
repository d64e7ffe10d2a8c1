import { createContext, useContext, useEffect, useState } from 'react';
import { Modal as PhoneModal, type ModalProps } from 'react-native';

/** How long a modal needs to leave the screen. */
export const WAY_OUT = { none: 100, fade: 500, slide: 500 };

/** Each tells a modal that its turn has come; the first one's has. */
const line: (() => void)[] = [];

const InsideModal = createContext(false);

/**
 * An iPhone never shows a modal that opens while another is there or still on its way out: here it waits for its turn.
 * What opens inside a modal stands on top of that.
 */
export function ModalInTurn({ visible = true, animationType = 'none', children, ...rest }: ModalProps) {
  const isInside = useContext(InsideModal);
  const [hasTurn, setTurn] = useState(false);

  useEffect(() => {
    if (!visible || isInside) return undefined;
    const begin = () => setTurn(true);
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
      <InsideModal value={true}>{children}</InsideModal>
    </PhoneModal>
  );
}
