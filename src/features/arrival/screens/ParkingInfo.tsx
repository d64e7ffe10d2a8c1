import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import { IconButton, labelsWith, SvgMarkup, TavroButton, TavroText, useSide, useTexts } from '../../../components';
import { SafeAreaView } from '../../../components/layout/SafeAreaView';
import { conf } from '../../../core/editions';
import { softGround } from '../../../core/ink';
import { wp } from '../../../core/sizes';
import type { ReservationDetails } from '../../../data';
import { legacyIcons, tripIcons } from '../../../icons';
import { Actions } from '../../../navigation/service';
import { AssetCardAddressV2 } from '../card/AssetCardAddressV2';
import { chooseMapApp } from '../chooseMapApp';
import { PhotoViewer } from '../parking/PhotoViewer';

const useLabels = labelsWith({ photo: { en: 'Photo', he: 'תמונה', es: 'Foto' } });

interface ParkingInfoParams {
  locationDescription?: string;
  parkingAddress?: string;
  parkingImages?: string[] | null;
  locationObj?: ReservationDetails['location'];
}

/** Shows the parking of a booked car: where it is, what it looks like, and the way there. */
export default function ParkingInfo({ params = {} }: { params?: ParkingInfoParams }) {
  const { locationDescription, parkingAddress, parkingImages, locationObj } = params;
  const { startLAT, startLNG, fullAddressStart, carFullAddress, distanceToCarInMeters } = locationObj ?? {};
  const text = useTexts();
  const label = useLabels();
  const side = useSide();
  const [viewer, setViewer] = useState({ visible: false, first: 0 });
  const photos = Array.isArray(parkingImages) ? parkingImages.filter(Boolean) : [];
  const color = { color: conf.colors.textColor };
  const address = parkingAddress ? ` \n${text('direction_to_car_popup_description')} ${parkingAddress}` : '';

  return (
    <SafeAreaView>
      <View style={styles.header}>
        <IconButton
          name="back"
          xml={legacyIcons.arrowLeft(conf.colors.textColor)}
          onPress={() => Actions.pop()}
          style={styles.back}
        />
        <TavroText fontWeight="semi" accessibilityRole="header" style={[styles.title, color]}>
          {text('a2a_parking_information_header_title')}
        </TavroText>
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <SvgMarkup xml={tripIcons.parkingInfo()} />
        {!!fullAddressStart && (
          <AssetCardAddressV2
            address={fullAddressStart}
            carFullAddress={distanceToCarInMeters ? carFullAddress : undefined}
            disabledFromAbove
          />
        )}
        {locationDescription ? (
          <>
            <TavroText style={[styles.text, side, color]}>{locationDescription + address}</TavroText>
            <View style={[styles.photos, photos.length === 1 && styles.single]}>
              {photos.map((photo, index) => (
                <TouchableOpacity
                  key={index}
                  accessibilityRole="button"
                  accessibilityLabel={`${label('photo')} ${index + 1}`}
                  onPress={() => setViewer({ visible: true, first: index })}
                  style={styles.photo}
                >
                  <Image source={photo} contentFit="cover" accessibilityLabel="" style={StyleSheet.absoluteFill} />
                </TouchableOpacity>
              ))}
            </View>
          </>
        ) : (
          <TavroText style={[styles.text, styles.none, color]}>{text('a2a_no_parking_information_text')}</TavroText>
        )}
      </ScrollView>
      <View>
        <LinearGradient colors={['#ffffff00', '#ffffff']} style={styles.fade} />
        <TavroButton
          buttonText={text('parking_info_navigate_button', 'Navigate')}
          disabledCondition={!startLAT || !startLNG}
          handleSubmitPress={() => chooseMapApp(startLAT!, startLNG!, carFullAddress || fullAddressStart)}
        />
      </View>
      <PhotoViewer {...viewer} photos={photos} onClose={() => setViewer({ ...viewer, visible: false })} />
    </SafeAreaView>
  );
}

/** The height over which the end of a long text fades out above the button. */
const FADE = 40;

const styles = StyleSheet.create({
  header: { minHeight: 56, justifyContent: 'center' },
  back: { position: 'absolute', left: 8, padding: 16, zIndex: 1 },
  title: { fontSize: 16, lineHeight: 24, textAlign: 'center', marginHorizontal: 56 },
  content: { alignItems: 'center', gap: 16, paddingTop: 12, paddingBottom: FADE },
  text: { width: wp(85), fontSize: 16, lineHeight: 24 },
  none: { textAlign: 'center' },
  photos: { width: wp(85), flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  single: { justifyContent: 'center' },
  photo: {
    flexBasis: '48%',
    flexShrink: 1,
    aspectRatio: 1.4,
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: softGround,
  },
  fade: { position: 'absolute', top: -FADE, left: 0, right: 0, height: FADE, pointerEvents: 'none' },
});
