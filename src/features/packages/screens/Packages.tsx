import { Image } from 'expo-image';
import { useCallback } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Loaded, TavroText, useLoading, useTexts, WebLink, WideButton } from '../../../components';
import { Header } from '../../../components/header/Header';
import { Actions } from '../../../navigation/service';
import { PackagesActionTypes, useAppDispatch, useAppSelector } from '../../../store';
import { getPackages } from '../getPackages';
import { pictures } from '../pictures';
import { purchasePackage } from '../purchase';
import { RenderPackage, type PackageLook } from '../RenderPackage';
import { TopPicture } from '../TopPicture';

const NAVY = '#1f1f68';
const RED = '#ee1760';
const words = 'packages';

/** The looks of the packages in their order. There is room for this many. */
const looks: PackageLook[] = [
  { words, ground: '#d8e8ff', color: NAVY, getColor: NAVY, signColor: RED, corner: pictures.ticket },
  { words, ground: '#ffe3ec', color: '#c90a4b', getColor: '#c90a4b', signColor: NAVY, corner: pictures.gift },
];

const COMPACT_BELOW = 700;

/** Offers packages of credit, which cost less than they are worth. */
export default function Packages() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { bottom } = useSafeAreaInsets();
  const isCompact = useWindowDimensions().height < COMPACT_BELOW;
  const { data, packageSelected, purchasePackage: purchase } = useAppSelector(({ packagesReducer }) => packagesReducer);
  const { state, again } = useLoading(useCallback(() => dispatch(getPackages()), [dispatch]));
  const offers = data.slice(0, looks.length);
  // The package that was chosen on an earlier visit may be gone.
  const selected = offers.find(({ id }) => id === packageSelected);

  // The popup about a failed purchase offers the chosen package again, so that stays the one that is being bought.
  const choose = (id: number) => {
    if (!purchase.loading) dispatch({ type: PackagesActionTypes.SELECTED_PACKAGE, payload: id });
  };
  const leave = () => {
    if (!purchase.loading) dispatch({ type: PackagesActionTypes.SELECTED_PACKAGE_RESET });
    Actions.pop();
  };

  return (
    <>
      <Header title={text('packages_header_title')} onPress={leave} customStyle={styles.header} />
      {/* After a failure the page shows the packages of the last load, if there are any. */}
      <Loaded loading={{ state: state === 'failed' && offers.length ? 'loaded' : state, again }}>
        <ScrollView contentContainerStyle={styles.content}>
          <TopPicture
            picture={pictures.topImage}
            title={offers.length ? text('packages_top_title') : text('packages_empty_text')}
            isLow={isCompact}
            color={NAVY}
          />
          {offers.length ? (
            <View accessibilityRole="radiogroup" style={[styles.cards, isCompact && styles.close]}>
              {offers.map((offer, index) => (
                <RenderPackage
                  key={offer.id}
                  offer={offer}
                  look={looks[index]}
                  isSelected={offer === selected}
                  onPress={() => choose(offer.id)}
                />
              ))}
            </View>
          ) : (
            <View style={styles.empty}>
              <Image source={pictures.noPackage.source} accessibilityLabel="" style={pictures.noPackage.style} />
              <TavroText style={styles.emptyText}>{text('packages_empty_free_text')}</TavroText>
            </View>
          )}
        </ScrollView>
        <View style={{ paddingTop: 12, paddingBottom: bottom + 12 }}>
          {offers.length ? (
            <>
              <WideButton
                text={text('packages_buy_button')}
                color={NAVY}
                disabled={!selected}
                isLoading={purchase.loading}
                onPress={() => selected && dispatch(purchasePackage(selected.id))}
                style={styles.button}
              />
              <WebLink
                text={text('packages_terms_conditions_button')}
                link={text('packages_terms_conditions_link')}
                title="Terms & Conditions"
              />
            </>
          ) : (
            <WideButton
              isOnce
              text={text('packages_back_button')}
              color={NAVY}
              onPress={Actions.pop}
              style={styles.button}
            />
          )}
        </View>
      </Loaded>
    </>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: '#eaeef9' },
  content: { flexGrow: 1 },
  cards: { padding: 20, gap: 20 },
  close: { paddingVertical: 12, gap: 12 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 20 },
  emptyText: { fontSize: 16, textAlign: 'center' },
  button: { height: 54, width: '90%', alignSelf: 'center' },
});
