import { useIsFocused } from '@react-navigation/native';
import {
  createContext,
  Fragment,
  useCallback,
  useContext,
  useId,
  useLayoutEffect,
  useState,
  type ReactNode,
} from 'react';
import { StyleSheet, View } from 'react-native';

interface Over {
  content: ReactNode;
  isCovering: boolean;
}

type Put = (id: string, over?: Over) => void;

const PageContext = createContext<Put | undefined>(undefined);
/** Whether no other page covers the one around. What belongs to no page is always in front. */
export const InFrontContext = createContext(true);

/** Phones know the first, browsers both. */
const outOfReach = { 'aria-hidden': true, inert: true };

/** A page, and what lies over it. While it is covered, neither screen readers nor the keyboard reach it. */
export function CoverablePage({ children }: { children: ReactNode }) {
  const [overs, setOvers] = useState<Record<string, Over>>({});
  const put = useCallback<Put>((id, over) => {
    setOvers((before) => {
      const { [id]: last, ...others } = before;
      return over ? { ...before, [id]: over } : others;
    });
  }, []);
  const isCovered = Object.values(overs).some(({ isCovering }) => isCovering);
  return (
    <InFrontContext.Provider value={useIsFocused()}>
      <PageContext.Provider value={put}>
        <View {...(isCovered && outOfReach)} style={styles.page}>
          {children}
        </View>
        {Object.entries(overs).map(([id, { content }]) => (
          <Fragment key={id}>{content}</Fragment>
        ))}
      </PageContext.Provider>
    </InFrontContext.Provider>
  );
}

/** Draws its content beside the page, not in it. */
export function OverPage({ isCovering = true, children }: { isCovering?: boolean; children: ReactNode }) {
  const id = useId();
  const put = useContext(PageContext);
  useLayoutEffect(() => put?.(id, { content: children, isCovering }));
  useLayoutEffect(() => () => put?.(id), [put, id]);
  return put ? null : children;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
