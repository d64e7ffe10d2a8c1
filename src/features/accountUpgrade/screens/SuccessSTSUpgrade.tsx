import { useTexts } from '../../../components';
import { useNoWayBack } from '../../../components/useNoWayBack';
import { Actions } from '../../../navigation/service';
import { Announcement } from '../../registration/Announcement';
import { welcome } from '../subscriber/pictures';

/** Says that the subscriber may use shared cars now. The map then opens with the vehicle that was chosen before. */
export default function SuccessSTSUpgrade() {
  const text = useTexts();
  const word = (key: string) => text(key, key);
  useNoWayBack();
  return (
    <Announcement
      pieces={[
        { picture: welcome },
        { title: word('sts_success_title') },
        { text: word('sts_success_description') },
        { text: `<b>${word('sts_success_letsgo')}</b>` },
      ]}
      button={word('sts_success_button')}
      onPress={() => Actions.main()}
    />
  );
}
