import { figures } from '../../core/money';
import { useAppSelector } from '../../store';

/** Writes bare amounts with the operator's currency sign; those that the server words come with theirs. */
export function useMoney() {
  const symbol = useAppSelector(({ admin }) => admin.settings?.currency?.symbol ?? '');
  return (amount?: number | string | null) => symbol + figures(amount);
}
