import { useState } from 'react';

import { useTexts } from '../../../components';
import { useNoWayBack } from '../../../components/useNoWayBack';
import { navigate } from '../../../navigation/service';
import type { StillPhoto } from '../../../platform/camera';
import { PhotoCamera } from '../../photo/PhotoCamera';
import { PhotoPreview } from '../../photo/PhotoPreview';

const frame = { width: 0.8, height: 0.55 };

export interface AddDamageParams {
  /** The route to which the customer returns afterwards, when it isn't the usual one. */
  cameFrom?: string;
  reservationId?: number;
}

/** Takes one picture of a damage. The page after it asks for a description. */
export default function AddDamage({ params }: { params: AddDamageParams }) {
  const text = useTexts();
  const [photo, setPhoto] = useState<StillPhoto>();
  useNoWayBack();
  if (!photo) return <PhotoCamera {...frame} title={text('take_picture_of_damge')} onPhoto={setPhoto} />;
  return (
    <PhotoPreview
      {...frame}
      photo={photo}
      useText={text('take_a_selfie_use_photo')}
      againText={text('take_a_selfie_try_agian')}
      onUse={() => navigate('addDamageDescription', { ...params, image: photo })}
      onAgain={() => setPhoto(undefined)}
    />
  );
}
