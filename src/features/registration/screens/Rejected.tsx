import { StyleSheet } from 'react-native';

import { TavroText, useTexts } from '../../../components';
import { useNoWayBack } from '../../../components/useNoWayBack';
import { Announcement } from '../Announcement';
import { rejection } from '../pictures/verdicts';

/** Says that the registration is refused for good. No way leads on from here. */
export default function Rejected() {
  const text = useTexts();
  useNoWayBack();
  return (
    <Announcement
      pieces={[
        { picture: rejection },
        { title: text('onfido_reject_review_subtitle') },
        { text: text('onfido_reject_review_subtitle2') },
      ]}
      below={<TavroText style={styles.foot}>{text('onfido_reject_review_bottom')}</TavroText>}
    />
  );
}

const styles = StyleSheet.create({ foot: { margin: 24, textAlign: 'center' } });
