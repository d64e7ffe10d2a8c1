import { type ReactNode, useState } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { conf } from '../../core/editions';
import { WideButton } from '../buttons/WideButton';
import { AboveKeyboard } from '../layout/AboveKeyboard';
import { Submit } from './submit';

interface FormPageProps {
  children: ReactNode;
  button: string;
  isReady?: boolean;
  isLoading?: boolean;
  onSubmit: () => void;
  /** Stands under the button. The keyboard covers it. */
  below?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
}

const BUTTON_HEIGHT = 54;
const GAP = 16;
/** How much room stays between the field that is typed in and the keyboard: for the error and the button. */
const BELOW_FIELD = BUTTON_HEIGHT + 2 * GAP + 24;

/**
 * Gets a touch only where nothing else takes it. A tap on a button that isn't ready then shows what still has to be
 * done.
 */
function closeKeyboard() {
  Keyboard.dismiss();
  return false;
}

/** A page to type in. It ends with its one button, which stands on the keyboard while that is open. */
export function FormPage(props: FormPageProps) {
  const { children, button, isReady = true, isLoading = false, onSubmit, below, contentStyle } = props;
  const { bottom } = useSafeAreaInsets();
  const [belowHeight, setBelowHeight] = useState(0);
  const submit = () => {
    if (!isReady || isLoading) return;
    Keyboard.dismiss();
    onSubmit();
  };
  return (
    <Submit.Provider value={submit}>
      <KeyboardAwareScrollView
        bottomOffset={BELOW_FIELD}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, contentStyle]}
      >
        {children}
      </KeyboardAwareScrollView>
      <AboveKeyboard below={belowHeight}>
        <View style={styles.foot} onStartShouldSetResponder={closeKeyboard}>
          <WideButton
            isOnce
            text={button}
            color={conf.colors.button}
            disabled={!isReady}
            isLoading={isLoading}
            onPress={submit}
            style={styles.button}
          />
        </View>
      </AboveKeyboard>
      <View style={{ paddingBottom: bottom }} onLayout={({ nativeEvent }) => setBelowHeight(nativeEvent.layout.height)}>
        {below}
      </View>
    </Submit.Provider>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: 24, paddingBottom: 8, paddingHorizontal: 24 },
  foot: { paddingHorizontal: 24, paddingVertical: GAP, backgroundColor: '#ffffff' },
  button: { width: '100%', height: BUTTON_HEIGHT },
});
