import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { SvgMarkup, TavroText, useLanguage, useSide, useTexts } from '../../components';
import { conf } from '../../core/editions';
import { fullName } from '../../core/fullName';
import { onPrimary } from '../../core/ink';
import { androidFlexDirection } from '../../core/rtl';
import { legacyIcons } from '../../icons';
import { useAppDispatch, useAppSelector } from '../../store';
import { activeMemberName } from '../account/memberName';
import { toggleMenuMembersPanleState } from './actions';
import { MemberBadge } from './MemberBadge';
import { menuEditionColors } from './menuEditionColors';
import { updateMenuSelectedUser } from './switchMember';
import { UsersCardsList } from './UsersCardsList';

/**
 * Greets the customer. Customers with several memberships can switch to another one here. The children stand beside the
 * greeting.
 */
export function Profile({ children }: { children?: ReactNode }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const flexDirection = androidFlexDirection(useLanguage());
  const side = useSide();
  const { user, users } = useAppSelector(({ db }) => db);
  const name = useAppSelector(activeMemberName);
  const isOpen = useAppSelector(({ menu }) => menu.isMembersPanelOpen);
  const { customerToken, firstName, lastName } = user?.personal ?? {};
  const members = users ?? [];
  const member = members.find((one) => one.customerToken === customerToken);
  const [greeting] = text('welcome_text').split(' ');
  const toggle = () => dispatch(toggleMenuMembersPanleState());

  return (
    <View style={styles.section}>
      <View style={[styles.top, { flexDirection }]}>
        <View style={styles.texts}>
          <TavroText fontWeight={700} numberOfLines={1} style={[styles.greeting, side]}>
            {greeting}
          </TavroText>
          <TavroText numberOfLines={1} style={[styles.name, side]}>
            {fullName(firstName, lastName)}
          </TavroText>
        </View>
        {children}
      </View>
      {members.length > 1 && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-expanded={isOpen}
          onPress={toggle}
          style={[styles.member, { flexDirection }]}
        >
          <TavroText numberOfLines={2} style={styles.memberName}>
            {name}
          </TavroText>
          <MemberBadge member={member} />
          <View style={isOpen && styles.turned}>
            <SvgMarkup xml={legacyIcons.smallFilledArrow()} />
          </View>
        </TouchableOpacity>
      )}
      {isOpen && (
        <View style={[styles.panel, { backgroundColor: menuEditionColors.panel }]}>
          <UsersCardsList
            data={members}
            selected={customerToken}
            onPress={(chosen) => {
              dispatch(updateMenuSelectedUser(chosen));
              toggle();
            }}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: 30, paddingTop: 16, paddingBottom: 8, backgroundColor: conf.colors.primary },
  top: { alignItems: 'center' },
  texts: { flex: 1 },
  greeting: { fontSize: 22, color: onPrimary },
  name: { fontSize: 18, color: onPrimary },
  member: { minHeight: 44, alignItems: 'center', gap: 10 },
  memberName: { flexShrink: 1, fontSize: 14, color: onPrimary },
  turned: { transform: [{ rotate: '180deg' }] },
  panel: { borderRadius: 14, overflow: 'hidden' },
});
