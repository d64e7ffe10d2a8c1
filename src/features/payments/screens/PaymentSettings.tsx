import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Loader, useTexts, WideButton } from '../../../components';
import { conf } from '../../../core/editions';
import { Actions } from '../../../navigation/service';
import { GeneralActionTypes, useAppDispatch, useAppSelector } from '../../../store';
import { readCards } from '../card/readCards';
import { switchCard, updateCreditCardData } from '../cardList';
import { CreditCardsList } from '../cards/CreditCardsList';

/** The customer's payment cards. */
export default function PaymentSettings() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { bottom } = useSafeAreaInsets();
  // The store changes the card records themselves, but makes a new record around them each time.
  const user = useAppSelector(({ paymentSettings }) => paymentSettings.user);
  const isLoading = useAppSelector(({ paymentSettings }) => paymentSettings.isLoading);
  const cards = user?.accountDetails?.creditCardList;

  useEffect(() => {
    dispatch({ type: GeneralActionTypes.RESET_PAYMENT_NOTIFICATION_RESULT });
  }, [dispatch]);
  // When the network was away, a card may have been added without the phone hearing of it.
  useFocusEffect(
    useCallback(() => {
      dispatch(readCards());
    }, [dispatch]),
  );

  return (
    <>
      <View style={styles.list}>
        {cards && (
          <CreditCardsList
            cards={cards}
            onPrimary={(card) => dispatch(updateCreditCardData(card))}
            onToggle={(card) => dispatch(switchCard(card))}
          />
        )}
      </View>
      <WideButton
        isOnce
        text={text('add_new_credit_card')}
        color={conf.colors.button}
        onPress={() => Actions.addCreditCard()}
        style={[styles.button, { marginBottom: bottom + 20 }]}
      />
      <Loader visible={isLoading} />
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  button: { width: '90%', height: 54, marginTop: 12, alignSelf: 'center' },
});
