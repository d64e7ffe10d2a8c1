import { StyleSheet, View } from 'react-native';

import { TavroButton } from '../../components';
import { TavroText } from '../../components/TavroText';
import { Actions } from '../service';

interface Props {
  title: string;
  text?: string;
  /** What to do here, beside going back to the map. */
  action?: [label: string, onPress: () => void];
}

/** A page that stands where a screen can't. It always leads back to the map. */
export function Notice({ title, text, action }: Props) {
  return (
    <View style={styles.page}>
      <TavroText fontWeight="semi" style={styles.title}>
        {title}
      </TavroText>
      {text && <TavroText style={styles.text}>{text}</TavroText>}
      {action && <TavroButton buttonText={action[0]} handleSubmitPress={action[1]} />}
      <TavroButton buttonText="Back to the map" handleSubmitPress={() => Actions.main()} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white', padding: 30 },
  title: { fontSize: 20, textAlign: 'center' },
  text: { fontSize: 16, textAlign: 'center', marginVertical: 16 },
});
