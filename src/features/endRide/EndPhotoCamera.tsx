import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Loader, SvgMarkup } from '../../components';
import { PhotoCamera } from '../photo/PhotoCamera';

interface EndPhotoCameraProps extends Omit<Parameters<typeof PhotoCamera>[0], 'width' | 'flash'> {
  /** The outline that the vehicle has to fill, as SVG text. */
  outline: string;
}

/** Takes the photo of a parked vehicle. The children stand in a row at the top. */
export function EndPhotoCamera({ outline, children, ...camera }: EndPhotoCameraProps) {
  const { top } = useSafeAreaInsets();
  return (
    <PhotoCamera {...camera} width={0.8} flash>
      <View pointerEvents="none" style={styles.outline}>
        <SvgMarkup xml={outline} />
      </View>
      <View pointerEvents="box-none" style={[styles.row, { top: top + 16 }]}>
        {children}
      </View>
      <Loader visible={!!camera.isBusy} />
    </PhotoCamera>
  );
}

const styles = StyleSheet.create({
  outline: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  row: {
    position: 'absolute',
    left: 64,
    right: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
