import type { Coordinates } from '../../location';
import type { Ground, Point } from './ground';

const shift = ({ x, y }: Point) => `translate(${x}px, ${y}px)`;

const exact = (point: Point) => point;
/** Rounds a position to whole points. This keeps pictures sharp, but makes them tremble while the map zooms. */
const whole = ({ x, y }: Point): Point => ({ x: Math.round(x), y: Math.round(y) });

/**
 * All markers lie in one element. While the map is only dragged, that element moves and the markers stay as they are
 * in it; when the zoom or the angle changes, each one is placed anew.
 */
export class MarkerLayer {
  readonly element = document.createElement('div');
  private readonly places = new Map<HTMLElement, Coordinates>();
  private attitude = '';
  /** The place of the element's own corner when the markers were last placed. */
  private corner: Coordinates = { latitude: 0, longitude: 0 };
  private cornerPoint: Point = { x: 0, y: 0 };

  constructor(private readonly ground: Ground) {
    Object.assign(this.element.style, { position: 'absolute', top: '0', left: '0', willChange: 'transform' });
    ground.surface.append(this.element);
    this.placeAll(whole);
  }

  put(marker: HTMLElement, place: Coordinates) {
    this.places.set(marker, place);
    this.place(marker, place, whole);
    return () => {
      this.places.delete(marker);
    };
  }

  follow() {
    if (this.attitude !== this.ground.attitude()) this.placeAll(exact);
    else this.element.style.transform = shift(this.offset());
  }

  rest() {
    this.placeAll(whole);
  }

  private offset(): Point {
    const { x, y } = this.ground.pointOf(this.corner);
    return { x: x - this.cornerPoint.x, y: y - this.cornerPoint.y };
  }

  private placeAll(fit: typeof exact) {
    this.attitude = this.ground.attitude();
    this.corner = this.ground.bounds().northEast;
    this.cornerPoint = this.ground.pointOf(this.corner);
    this.element.style.transform = '';
    this.places.forEach((place, marker) => this.place(marker, place, fit));
  }

  private place(marker: HTMLElement, place: Coordinates, fit: typeof exact) {
    const point = this.ground.pointOf(place);
    const offset = this.offset();
    marker.style.transform = shift(fit({ x: point.x - offset.x, y: point.y - offset.y }));
  }
}
