import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { shallowEqual } from 'react-redux';

import { Loader, TavroText, useLabels, useSide, useTexts } from '../../components';
import { conf } from '../../core/editions';
import { onPrimary } from '../../core/ink';
import { useAppDispatch, useAppSelector } from '../../store';
import { toggleMenuMembersPanleState, toggleMenuProfileState } from './actions';
import { CloseMenu } from './CloseMenu';
import { DevPanel } from './developer/DevPanel';
import { entries } from './entries';
import { Footer } from './Footer';
import { menuEditionColors } from './menuEditionColors';
import { MenuItem } from './MenuItem';
import { Profile } from './Profile';

const DEVELOPER_AFTER = 7;

/** Greets guests: the first word of the text in bold, then what follows its comma. */
function Welcome() {
  const text = useTexts();
  const side = useSide();
  const words = text('welcome_text');
  return (
    <TavroText style={[styles.words, styles.welcome, side]}>
      <TavroText fontWeight={700} style={styles.words}>
        {words.split(' ')[0]}
      </TavroText>
      {` ${words.split(',').slice(1).join(',').trim()}`}
    </TavroText>
  );
}

/** The side menu, over the whole page. */
export default function Menu({ navigation }: Pick<DrawerContentComponentProps, 'navigation'>) {
  const dispatch = useAppDispatch();
  const label = useLabels();
  const insets = useSafeAreaInsets();
  const { isLoading, isMembersPanelOpen, isProfilePanelOpen, devCounter } = useAppSelector(({ menu }) => menu);
  const isGuest = useAppSelector(({ db }) => !db.user);
  const customer = useAppSelector(({ db }) => db.user?.personal?.customerToken);
  const list = isGuest ? entries.guest : entries.customer;
  const shown = useAppSelector((state) => list.filter(({ isShown }) => !isShown || isShown(state)), shallowEqual);
  const isPanelOpen = isMembersPanelOpen || isProfilePanelOpen;

  const close = () => {
    navigation.closeDrawer();
    if (isProfilePanelOpen) dispatch(toggleMenuProfileState());
  };
  const cross = <CloseMenu onPress={close} />;
  const closePanel = () => dispatch(isMembersPanelOpen ? toggleMenuMembersPanleState() : toggleMenuProfileState());

  return (
    <View style={[styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      {isGuest ? <View style={styles.top}>{cross}</View> : <Profile>{cross}</Profile>}
      <View style={styles.rest}>
        <ScrollView key={customer} persistentScrollbar indicatorStyle="white" contentContainerStyle={styles.list}>
          {isGuest && <Welcome />}
          {shown.map((entry) => (
            <MenuItem key={`${entry.icon}${entry.label}`} entry={entry} />
          ))}
          {devCounter >= DEVELOPER_AFTER && <DevPanel />}
        </ScrollView>
        {devCounter < DEVELOPER_AFTER && <Footer />}
        {isPanelOpen && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={label('close')}
            onPress={closePanel}
            style={[StyleSheet.absoluteFill, { backgroundColor: menuEditionColors.overlay }]}
          />
        )}
      </View>
      <Loader visible={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: conf.colors.primary },
  top: { padding: 30 },
  words: { fontSize: 20, color: onPrimary },
  welcome: { marginHorizontal: 30, marginBottom: 12 },
  rest: { flex: 1 },
  list: { paddingBottom: 20 },
});
