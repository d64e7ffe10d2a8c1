import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { SceneHeader, TavroText, useTexts } from '../../../components';
import { conf } from '../../../core/editions';
import { Actions } from '../../../navigation/service';
import { lightHeader } from '../../../navigation/tree/headers';
import { useAppSelector } from '../../../store';
import { Announcement } from '../../registration/Announcement';
import { limitedRatePlan } from './pictures';

interface RateNoticeProps {
  /** How its text keys begin. */
  about: 'limited_rate_plan' | 'wrong_rate_plan';
  /** Secondary drivers, whose plan somebody else pays for, get another text in the header. */
  hasOwnHeader?: boolean;
  onUpgrade: () => void;
}

/** Says that the price plan doesn't allow what the customer asked for. Secondary drivers can't change it. */
export function RateNotice({ about, hasOwnHeader = false, onUpgrade }: RateNoticeProps) {
  const text = useTexts();
  const isPaying = useAppSelector(({ db }) => !!db.user?.accountDetails);
  const whose = isPaying ? '' : '_secondary_driver';
  return (
    <Announcement
      header={<SceneHeader {...lightHeader} title={text(`${about}_header${hasOwnHeader ? whose : ''}`)} />}
      pieces={[
        { picture: limitedRatePlan },
        { title: text(`${about}_title${whose}`) },
        { element: <View style={styles.line} /> },
        { text: text(`${about}_description${whose}`) },
      ]}
      button={text(`${about}_primary_button${whose}`)}
      onPress={isPaying ? onUpgrade : Actions.pop}
      below={
        isPaying && (
          <TouchableOpacity accessibilityRole="button" onPress={Actions.pop} style={styles.link}>
            <TavroText style={styles.linkText}>{text(`${about}_secondary_button`)}</TavroText>
          </TouchableOpacity>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  line: { alignSelf: 'center', width: 40, height: 3, borderRadius: 2, backgroundColor: conf.colors.button },
  link: { minHeight: 44, alignItems: 'center', justifyContent: 'center', marginBottom: 12 },
  linkText: { fontSize: 16, textDecorationLine: 'underline' },
});
