import { StyleSheet, View } from 'react-native';

import { TavroText } from '../../../components';
import { conf, isCity } from '../../../core/editions';
import { ink, softGround } from '../../../core/ink';
import { addAlpha } from '../../../core/palette';
import { creditStyles } from '../creditStyles';
import { CreditProgressIcon } from './CreditProgressIcon';

interface CreditRowProps {
  color: string;
  svg: string;
  progress?: number;
  title?: string;
  /** The day on which the credit ends. */
  subTitle?: string;
  /** The amount, in the server's own words. */
  credit?: string;
  isRtl?: boolean;
  daysLeft?: number | null;
  creditTypes?: (number | string)[] | null;
  translations?: Record<string, string> | null;
  isDisabled?: boolean;
}

/** With fewer days than this left, the end date is shown as a warning. */
const EXPIRING = 5;

const border = { borderColor: conf.colors.textColor };
const fadedBorder = { borderColor: conf.colors.textColor && addAlpha(conf.colors.textColor, 0.6) };

/** One credit of the customer. */
export function CreditRow(props: CreditRowProps) {
  const { color, svg, progress, title, subTitle, credit, isRtl = false, translations, isDisabled = false } = props;
  const flexDirection = isRtl ? 'row-reverse' : 'row';
  const textAlign = isRtl ? 'right' : 'left';
  const tags = (props.creditTypes ?? []).map((type) => translations?.[`credit_type_${type}`]).filter(Boolean);
  return (
    <View
      style={[creditStyles.rowBoxIcon, styles.row, { flexDirection }, isCity && (isDisabled ? fadedBorder : border)]}
    >
      <CreditProgressIcon color={color} svg={svg} progress={progress} isDisabled={isDisabled} />
      <View style={styles.middle}>
        <TavroText numberOfLines={2} style={[styles.title, { textAlign }]}>
          {title}
        </TavroText>
        <View style={[styles.tags, { flexDirection }, isDisabled && styles.faded]}>
          {tags.map((tag) => (
            <View key={tag} style={styles.tag}>
              <TavroText style={styles.tagText}>{tag}</TavroText>
            </View>
          ))}
        </View>
      </View>
      <View style={[styles.end, isDisabled && styles.faded]}>
        <TavroText fontWeight="bold" style={styles.credit}>
          {credit}
        </TavroText>
        <TavroText style={[styles.until, (props.daysLeft ?? EXPIRING) < EXPIRING && styles.expiring]}>
          {subTitle}
        </TavroText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 84, padding: 12, gap: 12 },
  middle: { flex: 1, minWidth: 0, gap: 6 },
  title: { fontSize: 14, color: ink.quiet },
  tags: { flexWrap: 'wrap', gap: 6 },
  tag: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: 8, backgroundColor: softGround },
  tagText: { fontSize: 11 },
  end: { alignItems: 'center', gap: 2 },
  credit: { fontSize: 18, writingDirection: 'ltr' },
  until: { fontSize: 12, color: conf.colors.textColor },
  expiring: { color: ink.error },
  faded: { opacity: 0.6 },
});
