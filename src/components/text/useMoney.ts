import { figures } from '../../core/money';
import { useAppSelector } from '../../store';

/**
 * Writes an amount with the operator's currency sign. Amounts that come as a text from the server have theirs already.
 */
export function useMoney() {
  const symbol = useAppSelector(({ admin }) => admin.settings?.currency?.symbol ?? '');
  return (amount?: number | string | null) => symbol + figures(amount);
}
