import { type RefObject, useState } from 'react';
import { Keyboard, StyleSheet, TouchableOpacity, View } from 'react-native';

import { TavroText, useKeyboardHidden, useTexts, WideButton } from '../../../components';
import { fieldLook } from '../../../components/form/fieldLook';
import { BottomSlide, type BottomSlideHandle } from '../../../components/sheet/BottomSlide';
import { SheetInput } from '../../../components/sheet/SheetInput';
import { conf } from '../../../core/editions';
import { ink } from '../../../core/ink';
import { useAppDispatch, useAppSelector } from '../../../store';
import { activeMemberName } from '../memberName';
import { deleteAccount } from './deleteAccount';

interface DeleteAccountBottomSlideProps {
  deleteAccountSliderRef: RefObject<BottomSlideHandle | null>;
  /** Called when the sheet has closed. With it the page below is dimmed and blocked while the sheet is open. */
  onClosed?: () => void;
}

const WORD = 'DELETE';
const HEIGHT = [360];
const UNTIL_KEYBOARD_GONE = 200;

/** Deletes the account once the customer has typed a word to confirm it. */
export function DeleteAccountBottomSlide({ deleteAccountSliderRef, onClosed }: DeleteAccountBottomSlideProps) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const [word, setWord] = useState('');
  const [isWrong, setWrong] = useState(false);
  const isKeyboardHidden = useKeyboardHidden();
  const user = useAppSelector(({ db }) => db.user);
  const name = useAppSelector(activeMemberName);
  const isLoading = useAppSelector(({ deleteAccountReducer }) => deleteAccountReducer.isLoading);

  const clear = () => {
    setWord('');
    setWrong(false);
  };
  const close = () => {
    Keyboard.dismiss();
    setTimeout(() => deleteAccountSliderRef.current?.collapse(), UNTIL_KEYBOARD_GONE);
  };
  const remove = () => {
    setWrong(word !== WORD);
    if (word !== WORD) return;
    setWord('');
    dispatch(deleteAccount(user, close));
  };
  const cancel = () => {
    clear();
    if (isKeyboardHidden) deleteAccountSliderRef.current?.collapse();
    else Keyboard.dismiss();
  };

  return (
    <BottomSlide
      ref={deleteAccountSliderRef}
      snapPointss={HEIGHT}
      hasBackdrop={!!onClosed}
      fadeIn={() => {
        if (deleteAccountSliderRef.current?.getIndex() !== -1) return;
        Keyboard.dismiss();
        clear();
        onClosed?.();
      }}
      content={
        <View style={styles.content}>
          <TavroText accessibilityRole="header" fontWeight={600} style={styles.title}>
            {text('delete_account_title')}
          </TavroText>
          <TavroText style={styles.text}>{name}</TavroText>
          <TavroText style={styles.text}>
            {text('delete_account_description1')}
            <TavroText fontWeight={600}>{` ${text('delete_account_description2')} `}</TavroText>
            {text('delete_account_description3')}
          </TavroText>
          <SheetInput
            accessibilityLabel={WORD}
            placeholder={WORD}
            placeholderTextColor={ink.quiet}
            value={word}
            onChangeText={setWord}
            autoCapitalize="characters"
            autoCorrect={false}
            spellCheck={false}
            maxFontSizeMultiplier={1.5}
            style={[fieldLook.box, fieldLook.number, styles.field]}
          />
          <TavroText accessibilityLiveRegion="polite" style={styles.wrong}>
            {isWrong && word !== WORD ? text('delete_account_incorrect_text') : ''}
          </TavroText>
          <WideButton
            isOnce
            text={text('delete_account_button_text')}
            color={conf.colors.button}
            disabled={!word}
            isLoading={isLoading}
            onPress={remove}
            style={styles.button}
          />
          <TouchableOpacity accessibilityRole="button" onPress={cancel} style={styles.cancel}>
            <TavroText style={styles.link}>{text('delete_account_cancel_button_text')}</TavroText>
          </TouchableOpacity>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  content: {
    flex: 1,
    justifyContent: 'space-evenly',
    paddingHorizontal: 24,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: 'white',
    boxShadow: '0 -6px 24px rgba(12, 12, 39, 0.2)',
  },
  title: { fontSize: 18, textAlign: 'center' },
  text: { fontSize: 14, textAlign: 'center' },
  field: { height: 48, paddingHorizontal: 14, borderWidth: 1 },
  wrong: { minHeight: 18, fontSize: 13, textAlign: 'center', color: ink.error },
  button: { width: '100%', height: 48 },
  cancel: { minHeight: 44, alignSelf: 'center', justifyContent: 'center' },
  link: { textDecorationLine: 'underline' },
});
