import { useCallback, useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spinner } from '../../components/loaders/Spinner';
import { conf } from '../../core/editions';
import { PageFailure } from './PageFailure';

export type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;

/** The app's very first screen waits on the colour of the phone's own splash. */
let isFirst = true;

/**
 * A component whose file is fetched when it is first shown. A failed download costs only this page and can
 * be tried again. `fetchFile` brings it ahead.
 */
export function late<Props extends object>(load: Load<Props>) {
  let Loaded: ComponentType<Props> | undefined;

  const fetchFile = async () => {
    Loaded = (await load()).default;
    isFirst = false;
  };

  function Late(props: Props) {
    const [state, setState] = useState<'coming' | 'here' | 'failed'>(Loaded ? 'here' : 'coming');

    const open = useCallback(() => {
      setState('coming');
      fetchFile().then(
        () => setState('here'),
        (error) => {
          console.error(error);
          setState('failed');
        },
      );
    }, []);

    useEffect(() => {
      if (!Loaded) open();
    }, [open]);

    if (Loaded) return <Loaded {...props} />;
    if (state === 'coming' && isFirst) return <View style={[styles.page, { backgroundColor: conf.colors.primary }]} />;
    if (state === 'coming') return <Spinner style={styles.page} color={conf.colors.primary} />;
    return <PageFailure onRetry={open} />;
  }
  return Object.assign(Late, { fetchFile });
}

const styles = StyleSheet.create({ page: { flex: 1 } });
