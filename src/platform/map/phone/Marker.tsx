import { Image } from 'react-native';
import { Marker as NativeMarker, type MapMarkerProps } from 'react-native-maps';
import { SvgXml } from 'react-native-svg';

import { platformName } from '../../device';
import type { MarkerProps } from '../types';

/** On iPhones the kit can't load such a picture by itself, so it is drawn as a view. */
const IS_IOS = platformName === 'ios';

const MIDDLE = { x: 0.5, y: 0.5 };
const TIP = { x: 0.5, y: 1 };

function heightOf({ image, svg }: MarkerProps) {
  if (svg) return Number(/ height="(\d+)/.exec(svg)?.[1] ?? 0);
  return image ? (Image.resolveAssetSource(image)?.height ?? 0) : 0;
}

/**
 * Android places a marker by its anchor, iOS by how far its middle lies from the place. Android draws a marker's own
 * view once, so new markup makes a new marker.
 */
export function Marker(props: MarkerProps) {
  const { coordinate, image, svg, children, isCentered = !image && !svg, zIndex, onPress, label, testID } = props;
  const { tracksViewChanges = false } = props;
  return (
    <NativeMarker
      key={svg}
      coordinate={coordinate}
      image={IS_IOS ? undefined : (image as MapMarkerProps['image'])}
      anchor={isCentered ? MIDDLE : TIP}
      centerOffset={isCentered ? undefined : { x: 0, y: -heightOf(props) / 2 }}
      zIndex={zIndex}
      onPress={onPress}
      stopPropagation
      tracksViewChanges={tracksViewChanges}
      accessibilityLabel={label}
      testID={testID}
    >
      {svg ? <SvgXml xml={svg} /> : IS_IOS && image ? <Image source={image} /> : children}
    </NativeMarker>
  );
}
