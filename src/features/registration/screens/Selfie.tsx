import { useEffect, useState } from 'react';

import { Loader, useTexts } from '../../../components';
import { showCustomMessage } from '../../../core/messages';
import type { StillPhoto } from '../../../platform/camera';
import { removePhoto } from '../../../platform/files';
import { useAppDispatch, useAppSelector } from '../../../store';
import { PhotoCamera } from '../../photo/PhotoCamera';
import { PhotoPreview } from '../../photo/PhotoPreview';
import { FACE, storePicture } from '../documents';
import { faceShown, ownerOfPictures, type LicenceParams } from '../licence/steps';
import { setLoader } from '../onboardingFields';

const frame = { isSelfie: true, width: 0.75, height: 0.58 };

/** A picture of the customer, who is compared with the licence. */
export default function Selfie({ params = {} }: { params?: LicenceParams }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const isLoading = useAppSelector(({ onBoardingReducer }) => onBoardingReducer.isLoading);
  const [photo, setPhoto] = useState<StillPhoto>();
  /** The name by which the server keeps the picture. */
  const [selfieId, setSelfieId] = useState<string>();

  // It stays on the phone only while it is shown.
  useEffect(() => () => void (photo && removePhoto(photo.uri).catch(console.warn)), [photo]);

  const show = (taken?: StillPhoto) => {
    setSelfieId(undefined);
    setPhoto(taken);
  };
  const handIn = async ({ uri, base64 }: StillPhoto) => {
    const customer = dispatch(ownerOfPictures(params));
    const mediaType = `image/${uri.split('.').pop()}`;
    dispatch(setLoader(true));
    try {
      const id = selfieId ?? (await storePicture({ base64, documentType: FACE, mediaType, customer }));
      setSelfieId(id);
      dispatch(faceShown(params, id));
    } catch (error) {
      dispatch(setLoader(false));
      showCustomMessage(error);
    }
  };

  const words = (name: string) => text(`take_a_selfie${params.isUpdate ? '_udl' : ''}_${name}`);
  if (!photo) return <PhotoCamera {...frame} flash title={words('title')} onPhoto={show} />;
  return (
    <>
      <PhotoPreview
        {...frame}
        photo={photo}
        useText={words('use_photo')}
        againText={words('try_agian')}
        onUse={() => handIn(photo)}
        onAgain={() => show()}
      />
      <Loader visible={isLoading} />
    </>
  );
}
