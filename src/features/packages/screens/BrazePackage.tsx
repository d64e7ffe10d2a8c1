import { useCallback, useEffect } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Loaded, TavroText, useLoading, useTexts, WebLink, WideButton } from '../../../components';
import { Header } from '../../../components/header/Header';
import { conf, isCity, pale } from '../../../core/editions';
import { ink } from '../../../core/ink';
import { BrazePackageActionTypes, useAppDispatch, useAppSelector } from '../../../store';
import { getBrazePackage } from '../getPackages';
import { pictures } from '../pictures';
import { leaveSpecialPackage, purchaseBrazePackage } from '../purchase';
import { RenderPackage, type PackageLook } from '../RenderPackage';
import { TopPicture } from '../TopPicture';

const look: PackageLook = {
  words: 'braze_package',
  ground: pale,
  color: conf.colors.textColor,
  // The edition's signal colour, but dark enough to be read.
  getColor: isCity ? ink.good : ink.changed,
};

const COMPACT_BELOW = 740;
const UNTIL_SELECTED = 500;

/** Offers a package that only this customer can buy. */
export default function BrazePackage() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { bottom } = useSafeAreaInsets();
  const isCompact = useWindowDimensions().height < COMPACT_BELOW;
  const { data, packageSelected, purchasePackage } = useAppSelector(({ brazePackageReducer }) => brazePackageReducer);
  const { state, again } = useLoading(useCallback(() => dispatch(getBrazePackage()), [dispatch]));
  const offer = state === 'loaded' ? data.at(0) : undefined;
  const id = offer?.id;

  useEffect(() => {
    if (id === undefined) return undefined;
    const timer = setTimeout(
      () => dispatch({ type: BrazePackageActionTypes.BRAZE_SELECTED_PACKAGE, payload: id }),
      UNTIL_SELECTED,
    );
    return () => clearTimeout(timer);
  }, [dispatch, id]);

  return (
    <>
      <Header
        title={text('braze_package_header')}
        onPress={() => dispatch(leaveSpecialPackage())}
        customStyle={!isCity && styles.header}
      />
      <Loaded loading={{ state: state === 'loaded' && !offer ? 'failed' : state, again }}>
        {offer && (
          <>
            <ScrollView contentContainerStyle={styles.content}>
              <TopPicture
                isCentered
                picture={pictures.special}
                title={text('braze_package_title')}
                color={conf.colors.textColor}
              />
              <View style={[styles.package, !isCompact && styles.lower]}>
                <TavroText style={styles.description}>{offer.description}</TavroText>
                <RenderPackage offer={offer} look={look} />
              </View>
            </ScrollView>
            <View style={{ paddingTop: 12, paddingBottom: bottom + 12 }}>
              <WideButton
                text={text('braze_package_buy_button')}
                color={conf.colors.button}
                disabled={packageSelected !== id}
                isLoading={purchasePackage.loading}
                onPress={() => dispatch(purchaseBrazePackage(offer.id))}
                style={styles.button}
              />
              <WebLink
                text={text('braze_package_terms_conditions_button')}
                link={text('braze_package_terms_conditions_link')}
                title={text('braze_package_webview_header_title')}
              />
            </View>
          </>
        )}
      </Loaded>
    </>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: '#eaeef9' },
  content: { flexGrow: 1 },
  package: { padding: 20, gap: 16 },
  lower: { paddingTop: 40 },
  description: { fontSize: 16, textAlign: 'center', color: conf.colors.textColor },
  button: { height: 54, width: '90%', alignSelf: 'center' },
});
