import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { HorizontalDivider, SceneHeader, TavroText, useLanguage, useSide, useTexts } from '../../../components';
import { androidFlexDirection, isRtl } from '../../../core/rtl';
import { Actions } from '../../../navigation/service';
import type { VehicleDetails } from '../../../store';
import { VehicleCardDetailsBox } from '../blocks/VehicleCardDetailsBox';

/** All prices of a vehicle, with what the operator has to say about them. */
export default function FullPricing({ params }: { params?: { item?: VehicleDetails } }) {
  const text = useTexts();
  const language = useLanguage();
  const side = useSide();
  const { meta, licencePlate = '', nickName } = params?.item ?? {};
  const [first, second, link] = ['free_text1', 'free_text2', 'link_text'].map((end) => text(`full_pricing_${end}`));

  const openLink = () =>
    Actions.webViewPage({
      link: text('full_pricing_webview_link_url'),
      title: text('full_pricing_webview_header_text'),
      onBackPressed: () => Actions.pop(),
    });

  return (
    <>
      <SceneHeader title={text('full_pricing_header_title', 'Full pricing list')} />
      <View style={[styles.vehicle, { flexDirection: androidFlexDirection(language) }]}>
        <View style={[styles.names, isRtl(language) && styles.end]}>
          <TavroText fontWeight="600" numberOfLines={2} style={[styles.model, side]}>
            {`${meta?.manufacturer ?? ''} ${meta?.modelName ?? ''}`}
          </TavroText>
          <View style={styles.plate}>
            <TavroText numberOfLines={1}>{nickName ? `${licencePlate} (${nickName})` : licencePlate}</TavroText>
          </View>
        </View>
        <Image
          source={meta?.modelImage}
          accessibilityLabel=""
          priority="high"
          contentFit="contain"
          style={styles.picture}
        />
      </View>
      <HorizontalDivider />
      <View style={styles.prices}>
        <VehicleCardDetailsBox item={params?.item}>
          {!!first && (
            <TavroText fontWeight="bold" style={[styles.note, side]}>
              {first}
            </TavroText>
          )}
          {!!second && <TavroText style={[styles.note, side]}>{second}</TavroText>}
          {!!link && (
            <TavroText accessibilityRole="link" onPress={openLink} style={[styles.note, styles.link, side]}>
              {link}
            </TavroText>
          )}
        </VehicleCardDetailsBox>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  vehicle: { alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 24, paddingVertical: 16 },
  names: { flex: 1, alignItems: 'flex-start' },
  end: { alignItems: 'flex-end' },
  model: { fontSize: 18, lineHeight: 26 },
  plate: {
    marginTop: 6,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: '#6f6f9e',
  },
  picture: { width: 140, height: 80 },
  prices: { flex: 1, padding: 24 },
  note: { marginTop: 12, lineHeight: 20 },
  link: { textDecorationLine: 'underline' },
});
