import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { View } from 'react-native';

const CLOSED = -1;

/**
 * Like the real one, the sheet hears nothing before it has measured the page, and doesn't tell that it turns back while
 * it still slides.
 */
export const page = { isMeasured: true, isSliding: false };

interface SheetProps {
  ref?: Ref<unknown>;
  /** Where it stands from the start. */
  index?: number;
  snapPoints?: unknown[];
  children?: ReactNode;
  onAnimate?: (from: number, to: number) => void;
  onChange?: (index: number) => void;
  onClose?: () => void;
  onDismiss?: () => void;
}

/** A sheet that opens and closes at once, since tests measure nothing. A closed one shows nothing. */
function Sheet({ ref, index: first = CLOSED, snapPoints = [], children, ...events }: SheetProps) {
  const { onAnimate, onChange, onClose, onDismiss } = events;
  const current = useRef(first);
  const rest = useRef(first);
  const [index, setIndex] = useState(first);
  useImperativeHandle(ref, () => {
    const move = (next: number) => {
      if (next === current.current || !page.isMeasured) return;
      if (next !== rest.current) onAnimate?.(rest.current, next);
      current.current = next;
      if (!page.isSliding) rest.current = next;
      setIndex(next);
      onChange?.(next);
      if (next !== CLOSED) return;
      onClose?.();
      onDismiss?.();
    };
    const close = () => move(CLOSED);
    return {
      snapToIndex: move,
      expand: () => move(snapPoints.length - 1),
      present: () => move(0),
      close,
      dismiss: close,
    };
  });
  return index === CLOSED ? null : children;
}

export default Sheet;
export const BottomSheetModal = Sheet;
export const BottomSheetView = View;
export const BottomSheetBackdrop = () => null;
export const BottomSheetModalProvider = ({ children }: { children: ReactNode }) => children;
export const useBottomSheetModal = () => ({ dismissAll: () => {} });
export const useBottomSheetTimingConfigs = (configs: object) => configs;
