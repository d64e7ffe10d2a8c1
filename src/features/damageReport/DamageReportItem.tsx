import { Image } from 'expo-image';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { SvgMarkup, TavroText, useTexts } from '../../components';
import { softGround } from '../../core/ink';
import { colorsV2 } from '../../core/palette';
import { wp } from '../../core/sizes';
import { mark } from '../../icons';
import { put } from '../../icons/draw';
import { smallPlus } from '../../icons/shapes/signs';
import { camera } from '../../icons/shapes/things';
import { navigate } from '../../navigation/service';
import { useAppSelector, type DamageEntry } from '../../store';

const AMBER = '#ffc140';

/** Begins the report of a new damage. */
export function AddTile({ reservationId }: { reservationId?: number }) {
  const text = useTexts();
  const color = colorsV2().text;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => navigate('addDamage', { reservationId })}
      style={[styles.tile, styles.add, { borderColor: color }]}
    >
      <SvgMarkup xml={mark('34 28', put(camera, color, { box: '0 0 34 28', weight: 2 }))()} />
      <TavroText style={[styles.addText, { color }]}>{text('damage_report_v2_add_new_damage')}</TavroText>
      <View style={styles.plus}>
        <SvgMarkup xml={mark('30 30', put(smallPlus, color))()} />
      </View>
    </TouchableOpacity>
  );
}

/** A known damage with its picture, or the empty place of one. */
export function DamageTile({ damage }: { damage?: DamageEntry }) {
  const text = useTexts();
  const canSeeAll = useAppSelector((state) => state.damageReportReducer.damagesToDisplayWithoutPadning.length > 0);
  if (!damage) return <View style={[styles.tile, styles.ground]} />;
  const { imageUrl, description, isPending } = damage;
  return (
    <TouchableOpacity
      accessibilityRole={canSeeAll ? 'button' : 'image'}
      accessibilityLabel={description}
      disabled={!canSeeAll}
      onPress={() => navigate('allDamages')}
      style={[styles.tile, styles.ground]}
    >
      <Image source={imageUrl} contentFit="cover" accessibilityLabel="" style={StyleSheet.absoluteFill} />
      {isPending && (
        <View style={[StyleSheet.absoluteFill, styles.mask]}>
          <TavroText style={styles.badge}>{text('damage_report_v2_pending')}</TavroText>
        </View>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: { width: wp(28), height: wp(36), borderRadius: 14, overflow: 'hidden' },
  add: {
    borderWidth: 1,
    borderStyle: 'dashed',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingBottom: 14,
  },
  addText: { fontSize: 13, textAlign: 'center', paddingHorizontal: 6 },
  plus: { position: 'absolute', right: 2, bottom: 2 },
  ground: { backgroundColor: softGround },
  mask: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(31, 31, 104, 0.67)' },
  badge: {
    fontSize: 11,
    color: 'white',
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: AMBER,
  },
});
