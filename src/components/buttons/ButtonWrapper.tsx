import { type ComponentType, useRef } from 'react';

const QUIET_TIME = 300;

/**
 * Makes a touchable that drops a press less than 300 ms after the one before; each dropped press starts
 * the 300 ms again.
 */
export function ButtonWrapper<Props extends { onPress?: ((event: never) => unknown) | null }>(
  Touchable: ComponentType<Props>,
) {
  return function PreventDoubleClick({ onPress, ...rest }: Props) {
    const last = useRef(-Infinity);

    const filtered = (event: never) => {
      const now = Date.now();
      const isRepeated = now - last.current < QUIET_TIME;
      last.current = now;
      if (!isRepeated) onPress?.(event);
    };

    return <Touchable {...(rest as unknown as Props)} onPress={filtered} />;
  };
}
