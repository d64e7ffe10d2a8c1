import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { TavroText, useTexts } from '../../../components';
import { conf } from '../../../core/editions';
import { softGround } from '../../../core/ink';
import { copy } from '../../../platform/openers';

const duration = 1500;

/** The state that follows when one has faded. */
const next = { notice: 'returning', returning: 'code', code: undefined } as const;

/** Shows the code. A tap copies it: a notice takes its place for a moment, then the code fades in again. */
export function CodeButton({ code }: { code: string }) {
  const text = useTexts();
  const [shown, show] = useState<keyof typeof next>('code');
  const style = useAnimatedStyle(() => ({ opacity: withTiming(shown === 'notice' ? 0 : 1, { duration }) }), [shown]);

  useEffect(() => {
    const following = next[shown];
    if (!following) return undefined;
    const timer = setTimeout(() => show(following), duration);
    return () => clearTimeout(timer);
  }, [shown]);

  const press = () => {
    copy(code).catch(console.warn);
    show('notice');
  };

  return (
    <TouchableOpacity accessibilityRole="button" disabled={shown !== 'code'} onPress={press} style={styles.button}>
      <Animated.View style={style}>
        <TavroText fontWeight="bold" style={[styles.text, shown === 'notice' && styles.notice]}>
          {shown === 'notice' ? text('refferal_code_copied') : code}
        </TavroText>
      </Animated.View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: '70%',
    minHeight: 56,
    paddingHorizontal: 20,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: softGround,
  },
  text: { fontSize: 22, lineHeight: 30, color: conf.colors.textColor },
  notice: { fontSize: 18 },
});
