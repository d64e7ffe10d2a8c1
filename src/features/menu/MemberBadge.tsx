import { StyleSheet, View } from 'react-native';

import { TavroText, useTexts } from '../../components';
import { conf } from '../../core/editions';
import { useAppSelector, type LoginEntry } from '../../store';

const PREFIX = 'translations.';

/** Of what kind a membership is: whose money it spends. */
export function MemberBadge({ member }: { member?: LoginEntry }) {
  const text = useTexts();
  const type = member?.meta?.memberType;
  const name = useAppSelector(({ admin }) => admin.settings?.memberTypes?.[type ?? '']);
  if (!type) return null;
  return (
    <View style={styles.badge}>
      <TavroText fontWeight={700} style={styles.text}>
        {typeof name === 'string' ? text(name.replace(PREFIX, '')) : ''}
      </TavroText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 6, backgroundColor: 'white' },
  text: { fontSize: 12, color: conf.colors.textColor },
});
