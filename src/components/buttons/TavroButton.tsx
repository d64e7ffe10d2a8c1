import { StyleSheet, View } from 'react-native';

import { conf } from '../../core/editions';
import { WideButton } from './WideButton';

interface TavroButtonProps {
  handleSubmitPress?: () => void;
  buttonText?: string;
  disabledCondition?: boolean;
  isLoading?: boolean;
}

/** The wide button at the foot of forms. It hands on every press, also quick ones. */
export const TavroButton = ({ handleSubmitPress, buttonText, disabledCondition, isLoading }: TavroButtonProps) => (
  <View style={styles.box}>
    <WideButton
      text={buttonText}
      color={conf.colors.button}
      onPress={handleSubmitPress}
      disabled={disabledCondition}
      isLoading={isLoading}
      style={styles.button}
    />
  </View>
);

const styles = StyleSheet.create({
  box: { width: '100%', alignItems: 'center', marginTop: 10 },
  button: { height: 54, marginBottom: 20 },
});
