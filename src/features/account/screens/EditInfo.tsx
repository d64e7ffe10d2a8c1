import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { shallowEqual } from 'react-redux';

import {
  CustomButton,
  HorizontalDivider,
  LinkRow,
  Loader,
  NotifiDot,
  TavroText,
  useLanguage,
  useTexts,
} from '../../../components';
import type { BottomSlideHandle } from '../../../components/sheet/BottomSlide';
import { conf } from '../../../core/editions';
import { fullName } from '../../../core/fullName';
import { isRtl } from '../../../core/rtl';
import { platformName } from '../../../platform/device';
import { useAppDispatch, useAppSelector, type UserData } from '../../../store';
import { readMissingCards } from '../../payments/card/readCards';
import { MonthlyWaiverBanners } from '../../waiver/monthly/MonthlyWaiverBanners';
import { DeleteAccountBottomSlide } from '../deletion/DeleteAccountBottomSlide';
import { initUserData } from '../editInfoActions';
import { accountRows } from '../rows';
import { logout } from '../userData';

const noOne: Partial<NonNullable<UserData['personal']>> = {};

/** The customer's account: name and e-mail, and the rows that lead on. */
export default function EditInfo() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const rtl = isRtl(useLanguage());
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<BottomSlideHandle>(null);
  const { customerToken, email, phoneNumber, firstName, lastName } =
    useAppSelector(({ db }) => db.user?.personal) ?? noOne;
  const info = useAppSelector(({ editInfo }) => editInfo);
  const isDeleting = useAppSelector(({ deleteAccountReducer }) => deleteAccountReducer.isLoading);
  const rows = useAppSelector((state) => accountRows.filter(({ isShown }) => isShown(state)), shallowEqual);
  const dots = useAppSelector((state) => rows.filter(({ hasDot }) => hasDot?.(state)), shallowEqual);
  // On Android customers delete their account on the page of legal documents.
  const canDelete = useAppSelector(({ admin }) => !!admin.settings?.deleteAccountMyInfoFlag) && platformName === 'ios';

  // Loads the cards: customers who have some find rows for cards and invoices here.
  useEffect(() => {
    dispatch(readMissingCards());
  }, [dispatch]);
  useEffect(() => {
    dispatch(initUserData(email, phoneNumber, firstName, lastName));
    // Loads again after a switch to another membership of the same person, which empties the page.
  }, [dispatch, customerToken, email, phoneNumber, firstName, lastName]);

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <TavroText style={styles.name}>{fullName(info.firstName, info.lastName)}</TavroText>
        <TavroText style={[styles.name, styles.email]}>{info.email}</TavroText>
        <View style={styles.rows}>
          {rows.map((row) => (
            <View key={row.text}>
              <LinkRow
                text={text(row.text, row.fallback)}
                onPress={() => {
                  const action = row.open();
                  if (action) dispatch(action);
                }}
              >
                {dots.includes(row) && <NotifiDot isHeb={rtl} dotStyle={styles.dot} />}
              </LinkRow>
              {!row.hasDot && <HorizontalDivider />}
            </View>
          ))}
        </View>
        <MonthlyWaiverBanners />
      </ScrollView>
      <CustomButton
        onPress={() => dispatch(logout())}
        buttonStyle={styles.logout}
        textStyle={{ color: conf.colors.button }}
      >
        {text('edit_info_logout', 'Log out')}
      </CustomButton>
      {canDelete && (
        <TouchableOpacity accessibilityRole="button" onPress={() => sheet.current?.expand()} style={styles.delete}>
          <TavroText style={styles.link}>{text('edit_info_delete_account_button')}</TavroText>
        </TouchableOpacity>
      )}
      <View style={{ height: bottom + 16 }} />
      {canDelete && <DeleteAccountBottomSlide deleteAccountSliderRef={sheet} />}
      <Loader visible={info.loading || isDeleting} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingVertical: 20 },
  name: { maxWidth: '90%', fontSize: 18, textAlign: 'center' },
  email: { fontSize: 15, opacity: 0.7 },
  rows: { width: '80%', marginTop: 24 },
  dot: { position: 'relative', top: 0, left: 0, right: 0 },
  logout: {
    alignSelf: 'center',
    width: '80%',
    borderWidth: 1,
    borderColor: conf.colors.button,
    backgroundColor: 'white',
  },
  delete: { minHeight: 44, alignSelf: 'center', justifyContent: 'center' },
  link: { fontSize: 14, textDecorationLine: 'underline' },
});
