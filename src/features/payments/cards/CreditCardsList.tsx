import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { TavroText, useSide, useTexts } from '../../../components';
import { conf } from '../../../core/editions';
import type { AccountCreditCard } from '../cardList';
import { RowItem } from './RowItem';

interface CreditCardsListProps {
  cards: AccountCreditCard[];
  onPrimary: (card: AccountCreditCard) => void;
  onToggle: (card: AccountCreditCard) => void;
}

const keyOf = ({ paymentMethodId, creditCardToken }: AccountCreditCard) => paymentMethodId ?? creditCardToken;

/** Sorts the default card first, then cards in use, then the others. */
const rankOf = ({ isDefault, isActive }: AccountCreditCard) => (isDefault ? 0 : isActive ? 1 : 2);

export function CreditCardsList({ cards, onPrimary, onToggle }: CreditCardsListProps) {
  const text = useTexts();
  const side = useSide();
  const list = useRef<ScrollView>(null);
  const [open, setOpen] = useState<unknown>();
  const sorted = cards.filter(Boolean).sort((one, other) => rankOf(one) - rankOf(other));
  const firstInactive = sorted.find((card) => rankOf(card) === 2);

  const makePrimary = (card: AccountCreditCard) => {
    setOpen(undefined);
    onPrimary(card);
    list.current?.scrollTo({ y: 0, animated: true });
  };
  const toggle = (card: AccountCreditCard) => {
    setOpen(undefined);
    onToggle(card);
  };

  return (
    <ScrollView ref={list} contentContainerStyle={styles.list}>
      {sorted.map((card, index) => {
        const key = keyOf(card) ?? index;
        return (
          <View key={key} style={styles.item}>
            {card === firstInactive && (
              <TavroText fontWeight={600} style={[styles.header, side]}>
                {text('credit_card_inactive_header_text')}
              </TavroText>
            )}
            <RowItem
              card={card}
              isOpen={open === key}
              onDots={() => setOpen(open === key ? undefined : key)}
              onPrimary={() => makePrimary(card)}
              onToggle={() => toggle(card)}
            />
          </View>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { padding: 20, gap: 12 },
  item: { gap: 12 },
  header: { fontSize: 15, marginTop: 8, color: conf.colors.textColor },
});
