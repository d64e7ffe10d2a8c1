import { StyleSheet, View } from 'react-native';

import { Actions } from '../../navigation/service';
import { sandboxAddress } from '../../platform/sandboxAddress';
import { CustomButton } from '../buttons/CustomButton';
import { IntentChooser } from '../outside/IntentChooser';
import { UnAuthoriezedCameraScreen } from '../outside/UnAuthoriezedCameraScreen';
import { Piece } from './Piece';
import { useSamples } from './samples';

export function ScreenPieces() {
  const words = useSamples();
  return (
    <>
      <Piece name="WebViewPage, IntentChooser" style={styles.gap}>
        <CustomButton
          onPress={() =>
            Actions.webViewPage({ link: sandboxAddress, title: words.readMore, onBackPressed: Actions.pop })
          }
        >
          {words.readMore}
        </CustomButton>
        <CustomButton onPress={() => IntentChooser.Share(words.kept, words.car)}>Share</CustomButton>
      </Piece>
      <Piece name="UnAuthoriezedCameraScreen">
        <View style={styles.screen}>
          <UnAuthoriezedCameraScreen />
        </View>
      </Piece>
    </>
  );
}

const styles = StyleSheet.create({
  gap: { gap: 10 },
  screen: { height: 420, borderRadius: 20, overflow: 'hidden' },
});
