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
/** Whether the page around is in front, not covered by another one. What belongs to no page always is. */
export const InFrontContext = createContext(true);

/** Phones know the first of these, browsers both. */
const outOfReach = { 'aria-hidden': true, inert: true };

/**
 * A page, with what lies over it. While something covers it, neither screen readers nor the keyboard reach the page.
 */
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

/** Draws its content over the page around instead of in it. */
export function OverPage({ isCovering = true, children }: { isCovering?: boolean; children: ReactNode }) {
  const id = useId();
  const put = useContext(PageContext);
  useLayoutEffect(() => put?.(id, { content: children, isCovering }));
  useLayoutEffect(() => () => put?.(id), [put, id]);
  return put ? null : children;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
