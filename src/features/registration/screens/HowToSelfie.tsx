import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { SvgMarkup, useTexts } from '../../../components';
import { isCity } from '../../../core/editions';
import { openCamera, type LicenceParams } from '../licence/steps';
import { face } from '../pictures/licence';
import { ShadePage, ShadeText } from '../ShadePage';

/** Explains how customers take a good picture of their face. The button opens the camera. */
export default function HowToSelfie({ params = {} }: { params?: LicenceParams }) {
  const text = useTexts();
  const { width, height } = useWindowDimensions();
  const words = (name: string) => text(`how_to_selfie${params.isUpdate ? '_udl' : ''}_${name}`);
  const frame = { width: width * 0.6, height: Math.min(width * 0.8, height * 0.42) };
  return (
    <ShadePage title={words('title')} button={words('submit_button')} onPress={() => openCamera(params)}>
      <ShadeText>{words('subtitle')}</ShadeText>
      <View style={[styles.frame, frame, !isCity && styles.oval]}>
        <SvgMarkup xml={face} />
      </View>
    </ShadePage>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'flex-end', overflow: 'hidden' },
  oval: { borderWidth: 1, borderColor: '#ffffff', borderRadius: 400, backgroundColor: '#d8d8d8' },
});
