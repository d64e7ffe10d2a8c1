import { setup } from './setup';

/** A view as the drawing layer holds it. */
export interface View {
  tag: number;
  name: string;
  props: Record<string, any>;
  kids: View[];
  /** The toolkit's own mark for the view, which events carry. */
  handle: unknown;
}

type Place = [x: number, y: number, width: number, height: number];
type Tell = (...place: Place) => void;
type Hear = (handle: unknown, event: string, data: object) => void;

const { width, height } = setup.size;
const frame = { x: 0, y: 0, width, height };
const place: Place = [0, 0, width, height];

interface Region {
  latitudeDelta: number;
}

/** The region that a map shows when it is asked for this one. */
const fitted = (region?: Region) => region && { ...region, longitudeDelta: (region.latitudeDelta * width) / height };

/** The events that some views send as soon as they are there. */
const firstNews: Record<string, (props: View['props']) => Record<string, object>> = {
  RNCSafeAreaProvider: () => ({ topInsetsChange: { frame, insets: { top: 47, bottom: 34, left: 0, right: 0 } } }),
  RNCWebView: () => ({ topLoadingProgress: { progress: 1 }, topLoadingFinish: { loading: false } }),
  RNMapsMapView: ({ initialRegion, region = initialRegion }) => ({
    topMapReady: {},
    topRegionChangeComplete: { region: fitted(region), isGesture: false },
  }),
};

const oldView = { NativeProps: {}, bubblingEventTypes: {}, directEventTypes: {} };

/** On iPhones these views go through the toolkit's layer for old views, which asks for their descriptions. */
export const oldViews = { AIRMapCircle: oldView, AIRMapPolyline: oldView };

let root: View[] = [];
let hear: Hear = () => {};
const known = new Set<number>();

export function tell(view: View, event: string, data: object = {}) {
  hear(view.handle, event, { target: view.tag, ...data });
}

/** Tells new views their place and size, as the system does after each layout. */
function layOut(views: View[]) {
  for (const view of views) {
    if (!known.has(view.tag)) {
      known.add(view.tag);
      if (view.props.onLayout) tell(view, 'topLayout', { layout: frame });
      Object.entries(firstNews[view.name]?.(view.props) ?? {}).forEach(([event, data]) => tell(view, event, data));
    }
    layOut(view.kids);
  }
}

const changed = (view: View, kids: View[], props?: object): View => ({
  ...view,
  props: { ...view.props, ...props },
  kids: [...kids],
});

/**
 * The drawing layer of a phone. It keeps the views, but draws nothing, and each view is as big as the phone. The
 * toolkit never changes a drawn view: it passes a new one.
 */
export const drawingLayer = {
  createNode: (tag: number, name: string, _root: number, props: object, handle: unknown): View => ({
    tag,
    name,
    props: { ...props },
    kids: [],
    handle,
  }),
  cloneNode: (view: View) => changed(view, view.kids),
  cloneNodeWithNewChildren: (view: View, kids: View[] = []) => changed(view, kids),
  cloneNodeWithNewProps: (view: View, props: object) => changed(view, view.kids, props),
  cloneNodeWithNewChildrenAndProps: (view: View, ...news: [props: object] | [kids: View[], props: object]) =>
    news.length === 1 ? changed(view, [], news[0]) : changed(view, ...news),
  createChildSet: () => [],
  appendChildToSet: (set: View[], view: View) => void set.push(view),
  appendChild(parent: View, view: View) {
    parent.kids.push(view);
    return parent;
  },
  completeRoot(_root: number, views: View[]) {
    root = views;
    setTimeout(() => layOut(views));
  },
  registerEventHandler(handler: Hear) {
    hear = handler;
  },
  measure: (_view: View, then: (...measures: number[]) => void) => then(...place, 0, 0),
  measureInWindow: (_view: View, then: Tell) => then(...place),
  measureLayout: (_view: View, _relativeTo: View, _onFail: unknown, then: Tell) => then(...place),
  getBoundingClientRect: () => place,
  findShadowNodeByTag_DEPRECATED: () => null,
  setNativeProps() {},
  dispatchCommand() {},
  sendAccessibilityEvent() {},
  setIsJSResponder() {},
  configureNextLayoutAnimation() {},
  unstable_DefaultEventPriority: 16,
  unstable_DiscreteEventPriority: 1,
  unstable_ContinuousEventPriority: 4,
  unstable_IdleEventPriority: 536870912,
  unstable_getCurrentEventPriority: () => 16,
};

const isHidden = ({ props }: View) =>
  props.display === 'none' ||
  props.accessibilityElementsHidden ||
  props.importantForAccessibility === 'no-hide-descendants';

const visibleIn = (views: View[]): View[] =>
  views.flatMap((view) => (isHidden(view) ? [] : [view, ...visibleIn(view.kids)]));

/** The views that the customer can reach, from the back to the front. */
export const visible = () => visibleIn(root);

export const textOf = ({ props, kids }: View): string => props.text ?? kids.map(textOf).join('');
