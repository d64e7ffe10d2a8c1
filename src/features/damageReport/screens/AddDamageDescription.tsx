import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TavroText, TextInput, useSide, useTexts } from '../../../components';
import { useNoWayBack } from '../../../components/useNoWayBack';
import { hairline, softGround } from '../../../core/ink';
import { colorsV2 } from '../../../core/palette';
import { pop, reset } from '../../../navigation/service';
import type { StillPhoto } from '../../../platform/camera';
import { getState, useAppDispatch, useAppSelector } from '../../../store';
import { PairButton } from '../../photo/PairButton';
import { useHasPhoto } from '../../photo/useHasPhoto';
import { ownTrip } from '../../trip/ownTrip';
import { savePhotoAndDescription } from '../damageActions';
import type { AddDamageParams } from './AddDamage';

/** The height that stays free below the field, so that the buttons stay in sight. */
const BELOW_FIELD = 110;

type DescriptionParams = AddDamageParams & { image: StillPhoto };

function Description({ image, cameFrom, reservationId }: DescriptionParams) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { bottom } = useSafeAreaInsets();
  const side = useSide();
  const isLoading = useAppSelector(({ damageReportReducer }) => damageReportReducer.loading);
  const [description, setDescription] = useState('');
  const color = colorsV2().text;
  useNoWayBack();

  const findTrip = () => ownTrip(getState().tavroStateManager.tavroState, reservationId);
  // The trip is kept, since the ride may end before the damage is sent.
  const [openedFor] = useState(findTrip);
  const save = () => {
    const trip = findTrip() ?? openedFor;
    if (!trip) {
      reset();
      return;
    }
    const damage = {
      image,
      carID: trip.carId,
      projectID: trip.projectId,
      reservation: trip.reservationId,
      description,
      vType: trip.vType,
    };
    dispatch(savePhotoAndDescription(damage, cameFrom));
  };

  return (
    <KeyboardAwareScrollView
      bottomOffset={BELOW_FIELD}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 20 }]}
    >
      <TavroText fontWeight="700" accessibilityRole="header" style={[styles.title, { color }]}>
        {text('damage_description_title')}
      </TavroText>
      <Image source={image.uri} contentFit="cover" accessibilityLabel="" style={styles.photo} />
      <TavroText style={[styles.prompt, side, { color }]}>{text('damage_description_subtitle')}</TavroText>
      <TextInput
        multiline
        accessibilityLabel={text('damage_description_subtitle')}
        value={description}
        onChangeText={setDescription}
        style={[styles.field, side, { color }]}
      />
      <View style={styles.buttons}>
        <PairButton text={text('damage_description_cancel')} onPress={() => pop()} isOutlined />
        <PairButton text={text('damage_description_save')} onPress={save} isLoading={isLoading} />
      </View>
    </KeyboardAwareScrollView>
  );
}

/** Asks for a description of a damage. The text stays until it is saved. */
export default function AddDamageDescription({ params }: { params: DescriptionParams }) {
  return useHasPhoto(params) && <Description {...params} />;
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: 40, paddingHorizontal: 24 },
  title: { fontSize: 24, textAlign: 'center' },
  photo: {
    width: '50%',
    aspectRatio: 0.75,
    marginTop: 20,
    alignSelf: 'center',
    borderRadius: 14,
    backgroundColor: softGround,
  },
  prompt: { fontSize: 15, marginTop: 24 },
  field: {
    minHeight: 110,
    marginTop: 8,
    padding: 12,
    fontSize: 16,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: hairline,
    textAlignVertical: 'top',
  },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 'auto', paddingTop: 24 },
});
