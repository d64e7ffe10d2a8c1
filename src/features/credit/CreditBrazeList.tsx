import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { TavroText, useSide } from '../../components';
import { conf } from '../../core/editions';
import { ink } from '../../core/ink';
import { useAppDispatch, useAppSelector } from '../../store';
import { getBrazeCredits } from './creditDetails';
import { creditStyles } from './creditStyles';
import { openOffer } from './openOffer';

/** The operator's present offers for this customer. */
export function CreditBrazeList() {
  const dispatch = useAppDispatch();
  const side = useSide();
  const offers = useAppSelector(({ creditReducer }) => creditReducer.brazeCredits);

  useEffect(() => {
    dispatch(getBrazeCredits());
  }, [dispatch]);

  return offers.map((offer) => (
    <TouchableOpacity
      key={offer.id}
      accessibilityRole="button"
      onPress={() => dispatch(openOffer(offer))}
      style={[creditStyles.rowBoxIcon, styles.card]}
    >
      <Image source={offer.image} contentFit="contain" accessibilityLabel="" style={styles.picture} />
      <View style={styles.texts}>
        <TavroText fontWeight="bold" style={[styles.title, side]}>
          {offer.title}
        </TavroText>
        <TavroText style={[styles.link, side]}>{offer.cardDescription}</TavroText>
      </View>
    </TouchableOpacity>
  ));
}

const styles = StyleSheet.create({
  card: { minHeight: 96, padding: 12, gap: 12 },
  picture: { width: 84, height: 72 },
  texts: { flex: 1, minHeight: 68, justifyContent: 'space-between', gap: 8 },
  title: { fontSize: 16, color: conf.colors.textColor },
  link: { fontSize: 14, color: ink.link, textDecorationLine: 'underline' },
});
