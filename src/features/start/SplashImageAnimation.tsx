import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { CITY_EDITION, conf, isIsland, ISLAND_EDITION, MAIN_EDITION } from '../../core/editions';

const pictures: Record<string, ImageSourcePropType> = {
  [MAIN_EDITION]: require('../../../assets/splash/SplashTavro.png'),
  [ISLAND_EDITION]: require('../../../assets/splash/quenzaSplash.png'),
  [CITY_EDITION]: require('../../../assets/splash/splashQrl.png'),
};
const regional: ImageSourcePropType = require('../../../assets/splash/splashYelko.png');

/** The edition's splash picture. */
export function SplashImageAnimation() {
  return (
    <View style={[styles.fill, { backgroundColor: conf.colors.primary }]}>
      <Image
        source={pictures[conf.overRideBundleId] ?? regional}
        resizeMode={isIsland ? 'contain' : 'stretch'}
        style={styles.fill}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
});
