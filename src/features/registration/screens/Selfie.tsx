import { useEffect, useState } from 'react';

import { Loader, useTexts } from '../../../components';
import type { StillPhoto } from '../../../platform/camera';
import { removePhoto } from '../../../platform/files';
import { useAppDispatch, useAppSelector } from '../../../store';
import { PhotoCamera } from '../../photo/PhotoCamera';
import { PhotoPreview } from '../../photo/PhotoPreview';
import { FACE, storePicture, storePictures } from '../documents';
import { faceShown, ownerOfPictures, type LicenceParams } from '../licence/steps';

const frame = { isSelfie: true, width: 0.75, height: 0.58 };

/** Takes a picture of the customer's face, to compare it with the licence. */
export default function Selfie({ params = {} }: { params?: LicenceParams }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const isLoading = useAppSelector(({ onBoardingReducer }) => onBoardingReducer.isLoading);
  const [photo, setPhoto] = useState<StillPhoto>();
  /** The picture's id on the server. */
  const [selfieId, setSelfieId] = useState<string>();

  // The picture stays on the phone only while it is shown.
  useEffect(() => () => void (photo && removePhoto(photo.uri).catch(console.warn)), [photo]);

  const show = (taken?: StillPhoto) => {
    setSelfieId(undefined);
    setPhoto(taken);
  };
  const handIn = ({ uri, base64 }: StillPhoto) => {
    const customer = dispatch(ownerOfPictures(params));
    const mediaType = `image/${uri.split('.').pop()}`;
    const send = async () => selfieId ?? storePicture({ base64, documentType: FACE, mediaType, customer });
    const goOn = (id?: string) => {
      setSelfieId(id);
      dispatch(faceShown(params, id));
    };
    dispatch(storePictures(send, goOn));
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
