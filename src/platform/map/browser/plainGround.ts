import type { Coordinates } from '../../location';
import type { MapBounds, MapCamera, MapRegion } from '../types';
import {
  boundsOf,
  type FitOptions,
  type Ground,
  type GroundEvents,
  NEAREST_FIT,
  type Point,
  ZOOM_OFFSET,
} from './ground';

const TILE = 512;
const WHEEL_STEP = 400;

/** A place on a square of side 1 that holds the whole world. */
const flat = ({ latitude, longitude }: Coordinates): Point => {
  const sine = Math.sin((latitude * Math.PI) / 180);
  return { x: longitude / 360 + 0.5, y: 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI) };
};

const round = ({ x, y }: Point): Coordinates => ({
  longitude: (x - 0.5) * 360,
  latitude: (Math.atan(Math.sinh((0.5 - y) * 2 * Math.PI)) * 180) / Math.PI,
});

/** Holds the markers where the browser can't draw a map: an empty ground that can be dragged and zoomed. */
export class PlainGround implements Ground {
  readonly surface: HTMLElement;
  private center: Point = { x: 0.5, y: 0.5 };
  private zoom = 0;
  private areGesturesAllowed = true;

  constructor(
    private readonly container: HTMLElement,
    { initialRegion }: { initialRegion: MapRegion },
    private readonly events: GroundEvents,
  ) {
    container.replaceChildren();
    this.surface = container.appendChild(document.createElement('div'));
    Object.assign(this.surface.style, { position: 'absolute', inset: '0', touchAction: 'none' });
    this.surface.addEventListener('pointermove', this.drag);
    this.surface.addEventListener('pointerup', events.onSettled);
    this.surface.addEventListener('wheel', this.turnWheel, { passive: true });
    this.surface.addEventListener('click', ({ offsetX, offsetY, target }) => {
      if (target === this.surface) events.onPress(this.placeOf({ x: offsetX, y: offsetY }));
    });
    this.look(boundsOf(initialRegion));
    setTimeout(events.onReady);
  }

  private drag = ({ buttons, movementX, movementY }: PointerEvent) => {
    if (!buttons || !this.areGesturesAllowed) return;
    this.center = { x: this.center.x - movementX / this.scale(), y: this.center.y - movementY / this.scale() };
    this.events.onMove();
  };

  private turnWheel = ({ deltaY }: WheelEvent) => {
    if (this.areGesturesAllowed) this.jump(this.center, this.zoom - deltaY / WHEEL_STEP);
  };

  private scale = () => TILE * 2 ** this.zoom;

  private placeOf({ x, y }: Point): Coordinates {
    const { clientWidth, clientHeight } = this.container;
    return round({
      x: this.center.x + (x - clientWidth / 2) / this.scale(),
      y: this.center.y + (y - clientHeight / 2) / this.scale(),
    });
  }

  private look(bounds: MapBounds, { top, right, bottom, left } = { top: 0, right: 0, bottom: 0, left: 0 }) {
    const [high, low] = [flat(bounds.northEast), flat(bounds.southWest)];
    const wide = this.container.clientWidth - left - right;
    const tall = this.container.clientHeight - top - bottom;
    this.zoom = Math.min(NEAREST_FIT, Math.log2(Math.min(wide / (high.x - low.x), tall / (low.y - high.y)) / TILE));
    this.center = {
      x: (high.x + low.x) / 2 + (right - left) / 2 / this.scale(),
      y: (high.y + low.y) / 2 + (bottom - top) / 2 / this.scale(),
    };
  }

  private jump(center: Point, zoom: number) {
    this.center = center;
    this.zoom = zoom;
    this.events.onMove();
    this.events.onSettled();
  }

  attitude = () => String(this.zoom);

  pointOf(place: Coordinates): Point {
    const { x, y } = flat(place);
    return {
      x: (x - this.center.x) * this.scale() + this.container.clientWidth / 2,
      y: (y - this.center.y) * this.scale() + this.container.clientHeight / 2,
    };
  }

  bounds(): MapBounds {
    const { clientWidth, clientHeight } = this.container;
    const [topLeft, bottomRight] = [this.placeOf({ x: 0, y: 0 }), this.placeOf({ x: clientWidth, y: clientHeight })];
    return {
      northEast: { latitude: topLeft.latitude, longitude: bottomRight.longitude },
      southWest: { latitude: bottomRight.latitude, longitude: topLeft.longitude },
    };
  }

  fit(bounds: MapBounds, { padding }: FitOptions) {
    this.look(bounds, padding);
    this.jump(this.center, this.zoom);
  }

  moveTo = ({ center, zoom }: MapCamera) => this.jump(flat(center), zoom - ZOOM_OFFSET);

  setGestures(allowed: boolean) {
    this.areGesturesAllowed = allowed;
  }

  setLanguage() {}

  draw() {}

  resize() {
    this.events.onMove();
    this.events.onSettled();
  }

  remove() {
    this.surface.remove();
  }
}
