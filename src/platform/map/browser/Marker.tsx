import { use, useLayoutEffect, useRef, type CSSProperties, type MouseEvent } from 'react';
import type { ImageURISource } from 'react-native';

import type { MarkerProps } from '../types';
import { MapContext } from './mapContext';
import { svgPicture } from './svgPicture';

const stop = (event: MouseEvent) => event.stopPropagation();

const MIDDLE = 'translate(-50%, -50%)';
const TIP = 'translate(-50%, -100%)';

export function Marker(props: MarkerProps) {
  const { coordinate, image, svg, children, isCentered = !image && !svg, zIndex, onPress, label, testID } = props;
  const { markers } = use(MapContext);
  const element = useRef<HTMLDivElement>(null);
  const { latitude, longitude } = coordinate;
  useLayoutEffect(() => markers.put(element.current!, { latitude, longitude }), [markers, latitude, longitude]);

  const press =
    onPress &&
    ((event: MouseEvent) => {
      event.stopPropagation();
      onPress();
    });
  const picture = svg ? svgPicture(svg) : (image as ImageURISource | undefined);
  return (
    <div ref={element} style={{ ...box, zIndex }}>
      <div
        data-testid={testID}
        role={press && 'button'}
        aria-label={label}
        onClick={press}
        // Otherwise the map would zoom in too.
        onDoubleClick={stop}
        style={{ transform: isCentered ? MIDDLE : TIP, width: 'max-content', cursor: press && 'pointer' }}
      >
        {picture ? (
          <img src={picture.uri} width={picture.width} height={picture.height} alt="" draggable={false} style={block} />
        ) : (
          children
        )}
      </div>
    </div>
  );
}

const box: CSSProperties = { position: 'absolute', top: 0, left: 0, width: 0, height: 0 };
const block: CSSProperties = { display: 'block' };
