import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';

import { labelsWith, SvgMarkup, TavroText, useTexts } from '../../../components';
import { conf } from '../../../core/editions';
import { hairline, ink } from '../../../core/ink';
import { tripIcons } from '../../../icons';
import { CardBrand } from '../card/CardBrand';
import type { AccountCreditCard } from '../cardList';
import { Slider } from './Slider';

interface RowItemProps {
  card: AccountCreditCard;
  isOpen: boolean;
  onDots: () => void;
  onPrimary: () => void;
  onToggle: () => void;
}

const useLabels = labelsWith({
  change: { en: 'Change this card', he: 'שינוי הכרטיס', es: 'Cambiar esta tarjeta' },
});

/** On narrower windows the whole number would touch the text about the card's state. */
const NARROW = 360;

const until = (validity?: string) => (validity ? `${validity.slice(0, 2)}/${validity.slice(2)}` : '');

const Action = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.action}>
    <TavroText style={styles.actionText}>{text}</TavroText>
  </TouchableOpacity>
);

/** One payment card. All but the first one can be changed. */
export function RowItem({ card, isOpen, onDots, onPrimary, onToggle }: RowItemProps) {
  const text = useTexts();
  const label = useLabels();
  const { last4Digits, creditValidity, isDefault, isActive, paymentSource } = card;
  const last = (last4Digits ?? '').slice(-4);
  const isNarrow = useWindowDimensions().width < NARROW;
  const color = isActive ? conf.colors.textColor : ink.quiet;
  return (
    <View style={[styles.frame, isDefault && styles.first]}>
      <CardBrand source={paymentSource} isActive={isActive} />
      <View style={styles.texts}>
        <View style={[styles.line, styles.digits]}>
          <TavroText aria-hidden numberOfLines={1} style={[styles.number, styles.stars, { color }]}>
            {isNarrow ? '****' : '**** **** ****'}
          </TavroText>
          <TavroText style={[styles.number, { color }]}>{last}</TavroText>
        </View>
        <View style={styles.line}>
          <TavroText style={styles.until}>{until(creditValidity)}</TavroText>
          {isDefault && <TavroText style={styles.status}>{text('credit_card_primary')}</TavroText>}
        </View>
      </View>
      <TavroText style={[styles.state, !isDefault && styles.beforeDots]}>
        {text(isActive ? 'credit_card_active' : 'credit_card_Inactive')}
      </TavroText>
      {isDefault ? (
        <SvgMarkup xml={tripIcons.greenRoundedVi()} />
      ) : (
        <View style={styles.menu}>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`${label('change')} ${last}`}
            aria-expanded={isOpen}
            onPress={onDots}
            style={styles.dots}
          >
            <SvgMarkup xml={tripIcons.threeDotsVertical(conf.colors.textColor, 4, 15)} />
          </TouchableOpacity>
          <Slider isExpanded={isOpen}>
            {isActive ? (
              <>
                <Action text={text('credit_card_primary_text', 'set primary')} onPress={onPrimary} />
                <View style={styles.between} />
                <Action text={text('credit_card_inactive_text', 'set inactive')} onPress={onToggle} />
              </>
            ) : (
              <Action text={text('credit_card_active_text', 'set active')} onPress={onToggle} />
            )}
          </Slider>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 76,
    gap: 10,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: hairline,
    backgroundColor: 'white',
    overflow: 'hidden',
  },
  first: {
    borderColor: conf.colors.textColor,
    boxShadow: '0 6px 16px rgba(12, 12, 39, 0.15)',
  },
  texts: { flex: 1, minWidth: 0, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  digits: { gap: 4 },
  number: { fontSize: 13, writingDirection: 'ltr' },
  // On small phones the stars shrink, so that the digits stay.
  stars: { flexShrink: 1 },
  until: { fontSize: 12, color: ink.quiet, writingDirection: 'ltr' },
  status: { fontSize: 12 },
  state: { fontSize: 12, color: 'black' },
  beforeDots: { marginRight: 28 },
  // The menu slides out over the texts.
  menu: { position: 'absolute', right: 0, flexDirection: 'row', alignItems: 'center', backgroundColor: 'white' },
  dots: { width: 40, height: 74, alignItems: 'center', justifyContent: 'center' },
  between: { width: 1, height: 24, backgroundColor: hairline },
  action: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
  actionText: { fontSize: 11, fontWeight: '400', color: ink.link, textAlign: 'center' },
});
