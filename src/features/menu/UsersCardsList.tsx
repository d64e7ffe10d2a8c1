import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';

import { SvgMarkup, TavroText, useLanguage } from '../../components';
import { isRtl } from '../../core/rtl';
import { appIcons } from '../../icons';
import type { LoginEntry } from '../../store';
import { memberName } from '../account/memberName';
import { MemberBadge } from './MemberBadge';

interface UsersCardsListProps {
  data: LoginEntry[];
  /** The active membership, which is left out. */
  selected?: string;
  onPress: (member: LoginEntry) => void;
}

const ROW = 56;

/** The other memberships of the signed-in customer. */
export function UsersCardsList({ data, selected, onPress }: UsersCardsListProps) {
  const rtl = isRtl(useLanguage());
  return (
    <ScrollView style={styles.list}>
      {data
        .filter(({ customerToken }) => customerToken !== selected)
        .map((member) => (
          <TouchableOpacity
            key={`${member.customerToken}${member.lastName}`}
            accessibilityRole="button"
            onPress={() => onPress(member)}
            style={[styles.row, { flexDirection: rtl ? 'row-reverse' : 'row' }]}
          >
            <SvgMarkup xml={appIcons.memberIcon('#ffffff', '#ffffff80')} />
            <TavroText numberOfLines={2} style={styles.name}>
              {memberName(member)}
            </TavroText>
            <MemberBadge member={member} />
          </TouchableOpacity>
        ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Ends within the fourth row, so that one sees that the list goes on.
  list: { flexGrow: 0, maxHeight: 3.5 * ROW },
  row: { minHeight: ROW, alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  name: { flexShrink: 1, fontSize: 15, color: 'white' },
});
