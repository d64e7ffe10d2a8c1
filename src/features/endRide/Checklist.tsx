import { PixelRatio, StyleSheet, View } from 'react-native';

import { SvgMarkup, TavroText, useLanguage, useTexts, WideButton } from '../../components';
import { Button } from '../../components/Button';
import { conf } from '../../core/editions';
import { ink } from '../../core/ink';
import { androidFlexDirection } from '../../core/rtl';
import { checklistIcons } from '../../icons';

const carItems = [
  { name: 'doors', icon: checklistIcons.doorNewStyle, fallback: 'Doors locked' },
  { name: 'lights', icon: checklistIcons.lightsNewStyle, fallback: 'Lights off' },
  { name: 'windows', icon: checklistIcons.windowNewStyle, fallback: 'Windows closed' },
];

const mopedItems = [
  { name: 'return_helmet', icon: checklistIcons.helmetIcon_xml, fallback: 'Helmet \nback in place', width: 110 },
  {
    name: 'moped_in_polygon',
    icon: checklistIcons.parkingIcon_xml,
    fallback: 'Scooter \nin designated area',
    width: 140,
  },
];

const PURPLE = '#382890';
const SIZE = PixelRatio.get() > 2 ? 14 : 10;

function CarItems() {
  const text = useTexts();
  return carItems.map(({ name, icon, fallback }) => {
    const words = text(`before_you_leave_popup_${name}_description`, fallback);
    const [first, second = '', third = ''] = words.split(' ');
    return (
      <View key={name} accessible accessibilityLabel={words} style={styles.item}>
        <SvgMarkup xml={icon()} />
        <TavroText fontWeight="bold" style={[styles.word, { fontSize: SIZE + 4, marginTop: 8 }]}>
          {first}
        </TavroText>
        <TavroText style={[styles.word, { fontSize: SIZE + 2 }]}>{second}</TavroText>
        <TavroText style={[styles.word, { fontSize: SIZE + 2 }]}>{third}</TavroText>
      </View>
    );
  });
}

function MopedItems() {
  const text = useTexts();
  return mopedItems.map(({ name, icon, fallback, width }) => (
    <View key={name} style={styles.item}>
      <SvgMarkup xml={icon(PURPLE)} />
      <TavroText numberOfLines={4} style={[styles.word, styles.lines, { width }]}>
        {text(`before_you_leave_${name}`, fallback)}
      </TavroText>
    </View>
  ));
}

interface ChecklistProps {
  isMoped?: boolean;
  onEndRidePress: () => void;
  onDamageReportPress: () => void;
}

/** Lists what the customer should check before leaving a car or a moped. */
export function Checklist({ isMoped = false, onEndRidePress, onDamageReportPress }: ChecklistProps) {
  const text = useTexts();
  const own = (end: string) => text(`before_you_leave_popup_${end}`);
  return (
    <View style={styles.card}>
      <TavroText fontWeight="bold" accessibilityRole="header" style={styles.title}>
        {own('title')}
      </TavroText>
      <TavroText numberOfLines={2} style={styles.description}>
        {own('description')}
      </TavroText>
      <View style={[styles.items, { flexDirection: androidFlexDirection(useLanguage()) }]}>
        {isMoped ? <MopedItems /> : <CarItems />}
      </View>
      <WideButton text={own('end_ride_bt')} color={conf.colors.button} onPress={onEndRidePress} style={styles.end} />
      <Button onPress={onDamageReportPress} buttonStyle={styles.damage} textStyle={styles.damageText}>
        {own('open_damage_report_bt')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 20, borderRadius: 20, alignItems: 'center', backgroundColor: '#FAFAFA' },
  title: { fontSize: 20, lineHeight: 28, textAlign: 'center', color: conf.colors.textColor },
  description: { marginTop: 4, fontSize: 14, lineHeight: 20, textAlign: 'center', color: ink.quiet },
  items: { alignSelf: 'stretch', justifyContent: 'space-evenly', marginVertical: 28 },
  item: { alignItems: 'center' },
  word: { textAlign: 'center', color: 'black' },
  lines: { marginTop: 8, fontSize: 14, lineHeight: 20 },
  end: { width: '90%', height: 54 },
  damage: { marginTop: 4, padding: 14 },
  damageText: { fontSize: 15, color: '#343434', textDecorationLine: 'underline' },
});
