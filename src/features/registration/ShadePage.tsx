import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SceneHeader, TavroText, WideButton } from '../../components';
import { lightHeader } from '../../navigation/tree/headers';

interface ShadePageProps {
  title: string;
  button: string;
  onPress: () => void;
  /** The texts and pictures, from the top down. */
  children: ReactNode;
}

/** A dark page before a camera opens. It says what to photograph, and its button leads on. */
export function ShadePage({ title, button, onPress, children }: ShadePageProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <SceneHeader title={title} containerStyle={styles.bar} titleStyle={styles.title} iconColor={WHITE} />
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      <WideButton
        isOnce
        text={button}
        color={WHITE}
        onPress={onPress}
        style={[styles.button, { marginBottom: bottom + 16 }]}
      />
    </View>
  );
}

export const ShadeText = ({ children }: { children: string }) => <TavroText style={styles.text}>{children}</TavroText>;

const WHITE = '#ffffff';

const square = { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 };

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#31314a' },
  bar: { ...lightHeader.containerStyle, ...square, backgroundColor: '#1f1f36' },
  title: { ...lightHeader.titleStyle, color: WHITE },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 28, padding: 24 },
  text: { fontSize: 16, lineHeight: 23, textAlign: 'center', color: WHITE },
  button: { height: 54, width: 'auto', marginHorizontal: 24, marginTop: 8 },
});
