import dayjs, { type ConfigType } from 'dayjs';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';

import { SvgMarkup, TavroText, useLanguage, useTexts } from '../../components';
import { wordedDate } from '../../core/dates';
import { rentalBlue } from '../../core/ink';
import { androidFlexDirection, isRtl } from '../../core/rtl';
import { svgIcons } from '../../icons';
import { HeaderUpperPart } from './HeaderUpperPart';

const SHARE = 0.245;
const plain = ['#1f1f68', '#1f1f68'] as const;

/** The day without the hour, which stands above it. */
const wordedDay = (time: ConfigType, language?: string | null) =>
  wordedDate(time, 'dateHourDot', language).split(' • ')[0];

interface BookedTimesProps {
  start?: ConfigType;
  end?: ConfigType;
  isMidTerm?: boolean;
  onEdit: () => void;
}

/** When a booked trip begins and ends. */
export function BookedTimes({ start, end, isMidTerm = false, onEdit }: BookedTimesProps) {
  const text = useTexts();
  const language = useLanguage();
  const { height } = useSafeAreaFrame();
  const { top } = useSafeAreaInsets();
  const isRightToLeft = isRtl(language);
  const column = (label: string, time: ConfigType, isStart: boolean) => {
    const side = { textAlign: isStart === isRightToLeft ? 'right' : 'left' } as const;
    return (
      <View>
        <TavroText style={[styles.text, side]}>{text(label)}</TavroText>
        <TavroText style={[styles.hour, side]}>{time ? dayjs(time).format('HH:mm') : ''}</TavroText>
        <TavroText style={[styles.date, side]}>{wordedDay(time, language)}</TavroText>
      </View>
    );
  };
  return (
    <LinearGradient
      colors={isMidTerm ? rentalBlue : plain}
      style={[styles.bar, { minHeight: height * SHARE, paddingTop: top }]}
    >
      <HeaderUpperPart onPress={onEdit} />
      <View style={[styles.times, { flexDirection: androidFlexDirection(language) }]}>
        {column('header_active_ride_start', start, true)}
        <SvgMarkup xml={(isRightToLeft ? svgIcons.arrowLeft : svgIcons.arrowRight)('#ffffff')} />
        {column('header_active_ride_ends', end, false)}
      </View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, borderBottomLeftRadius: 30, borderBottomRightRadius: 30 },
  times: { flex: 1, alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 40, paddingBottom: 16 },
  text: { fontSize: 14, color: 'white' },
  hour: { fontSize: 30, lineHeight: 40, color: 'white' },
  date: { fontSize: 13, color: 'white', opacity: 0.7 },
});
