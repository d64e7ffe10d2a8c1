import { StyleSheet, View } from 'react-native';

import { TavroText, useTexts } from '../../components';
import { conf } from '../../core/editions';
import { useAppSelector, type LoginEntry } from '../../store';

const PREFIX = 'translations.';

/** Tells the kind of a membership: private, or paid by a company. */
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
