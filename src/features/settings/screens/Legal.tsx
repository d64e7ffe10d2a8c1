import { useCallback, useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { Choice, Loaded, Loader, SvgMarkup, TavroText, useLoading, useTexts } from '../../../components';
import { Header } from '../../../components/header/Header';
import { Spinner } from '../../../components/loaders/Spinner';
import { usePageLoading } from '../../../components/outside/usePageLoading';
import { WebFrame } from '../../../components/outside/WebFrame';
import type { BottomSlideHandle } from '../../../components/sheet/BottomSlide';
import { conf } from '../../../core/editions';
import { legacyIcons } from '../../../icons';
import { Actions } from '../../../navigation/service';
import { getState, useAppDispatch, useAppSelector } from '../../../store';
import { DeleteAccountBottomSlide } from '../../account/deletion/DeleteAccountBottomSlide';
import { getLegalData } from '../getLegalData';

/** Shows the operator's legal documents, one at a time. Customers can also delete their account here. */
export default function Legal({ params }: { params?: { gotFromMenu?: boolean } }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const sheet = useRef<BottomSlideHandle>(null);
  const isSignedIn = useAppSelector(({ db }) => !!db.user);
  const isDeleting = useAppSelector(({ deleteAccountReducer }) => deleteAccountReducer.isLoading);
  const documents = useAppSelector(({ settings }) => settings.legalData);
  const [chosen, choose] = useState(0);
  const [isPageLoading, setPageLoading] = usePageLoading();
  const [isEntryShown, showEntry] = useState(false);
  const [isSheetOpen, setSheetOpen] = useState(false);
  const load = useCallback(
    async () => getState().settings.legalData.length > 0 || dispatch(getLegalData()),
    [dispatch],
  );
  const { state, again } = useLoading(load);
  // A new language empties the list.
  const isGone = state === 'loaded' && !documents.length;

  const leave = () => {
    Actions.pop();
    if (params?.gotFromMenu) Actions.drawerOpen();
  };
  const openSheet = () => {
    showEntry(false);
    setSheetOpen(true);
    sheet.current?.expand();
  };

  const dots = () => (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={text('edit_info_delete_account_button', 'Delete Account')}
      aria-expanded={isEntryShown}
      disabled={isSheetOpen}
      onPress={() => showEntry(!isEntryShown)}
      style={styles.dots}
    >
      <SvgMarkup xml={legacyIcons.threeDotsVertical(conf.colors.textColor)} />
    </TouchableOpacity>
  );

  return (
    <>
      <Header title={text('legal_title', 'Legal')} onPress={leave} renderRight={isSignedIn ? dots : undefined} />
      {isEntryShown && (
        <TouchableOpacity accessibilityRole="button" onPress={openSheet} style={styles.entry}>
          <TavroText style={styles.entryText}>{text('edit_info_delete_account_button', 'Delete Account')}</TavroText>
        </TouchableOpacity>
      )}
      <Loaded loading={{ state: isGone ? 'failed' : state, again }}>
        <View style={styles.choice}>
          <Choice
            name={text('legal_title', 'Legal')}
            options={documents.map(({ name }) => name)}
            index={chosen}
            onSelect={choose}
            borderColor={conf.colors.primary}
          />
        </View>
        <WebFrame
          key={documents[chosen]?.value}
          address={documents[chosen]?.value ?? ''}
          title={documents[chosen]?.name}
          onLoadEnd={setPageLoading}
        />
        {isPageLoading && <Spinner />}
      </Loaded>
      {isSignedIn && <DeleteAccountBottomSlide deleteAccountSliderRef={sheet} onClosed={() => setSheetOpen(false)} />}
      {/* This work can't be cancelled. */}
      <Loader visible={isDeleting} />
    </>
  );
}

const styles = StyleSheet.create({
  dots: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  entry: {
    position: 'absolute',
    top: 100,
    right: 16,
    zIndex: 1,
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: 'white',
    boxShadow: '0 4px 16px rgba(12, 12, 39, 0.25)',
  },
  entryText: { textDecorationLine: 'underline', color: conf.colors.primary },
  choice: { marginHorizontal: 24, marginBottom: 12 },
});
