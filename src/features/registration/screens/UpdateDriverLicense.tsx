import { Image } from 'expo-image';

import { useTexts } from '../../../components';
import { pictures } from '../../../icons/popupPictures';
import { Actions } from '../../../navigation/service';
import { Permissions } from '../../permissions/permissionIds';
import { requestPermissionSafe } from '../../permissions/permissionManager';
import { ShadePage, ShadeText } from '../ShadePage';

/** Asks for the camera, but goes on without it: the licence can also be typed. */
async function scan() {
  await requestPermissionSafe(Permissions.CAMERA).catch((refusal) => console.warn('No camera to scan with', refusal));
  Actions.licenseDetailsUpdate();
}

/** Asks a customer whose driving licence runs out for the new one. */
export default function UpdateDriverLicense() {
  const text = useTexts();
  return (
    <ShadePage
      title={text('dlu_screen_title', 'Driver License Update')}
      button={text('dlu_screen_button', 'Scan')}
      onPress={scan}
    >
      <ShadeText>
        {text(
          'dlu_screen_description',
          'Your driver license has expired. To enjoy Tavro service you need to uploade Your new driver license.',
        )}
      </ShadeText>
      <Image {...pictures.TimeToUpdateDL} accessibilityLabel="" />
      <ShadeText>{text('dlu_screen_description_below', 'Please have it ready for scan and click SCAN ')}</ShadeText>
    </ShadePage>
  );
}
