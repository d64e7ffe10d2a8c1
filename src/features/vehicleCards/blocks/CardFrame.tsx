import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLanguage } from '../../../components';
import { conf } from '../../../core/editions';
import { isRtl } from '../../../core/rtl';
import { hp } from '../../../core/sizes';

interface CardFrameProps {
  /** Colour of the panel's border. */
  color?: string;
  /** Floats at the head's far corner. */
  picture: ReactNode;
  head: ReactNode;
  children: ReactNode;
}

/** What all vehicle cards look like: a head in the edition's colour over a white panel. */
export function CardFrame({ color, picture, head, children }: CardFrameProps) {
  const side = isRtl(useLanguage()) ? styles.left : styles.right;
  return (
    <View style={[styles.frame, { backgroundColor: conf.colors.primary }]}>
      {head}
      <View aria-hidden pointerEvents="none" style={[styles.picture, side]}>
        {picture}
      </View>
      <View style={[styles.panel, { borderColor: color ?? 'transparent' }]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, borderTopLeftRadius: 24, borderTopRightRadius: 24 },
  picture: { position: 'absolute', top: -8 },
  left: { left: 12 },
  right: { right: 12 },
  panel: {
    flex: 1,
    paddingTop: hp(1),
    backgroundColor: 'white',
    borderTopWidth: 5,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
});
