import { forgetLanguages } from '../../../src/platform/scripted/engine';
import './expo';
import { callApp, registerCallableModule } from './events';
import { expoKits } from './expoKits';
import { played } from './played';
import { drawingLayer, oldViews } from './screen';
import { toolkit } from './toolkit';

/** Makes the function that finds a native module by its name. It returns null for one that isn't in the table. */
function modulesOf(table: Record<string, object>, make: (parts: object) => object) {
  const made: Record<string, object> = {};
  return (name: string) => (name in table ? (made[name] ??= make(table[name])) : null);
}

/**
 * A part of a native module that its table doesn't name: a class for the kits to build on, or a call. By the end of its
 * name it is known whether a call takes a while.
 */
function classOrCall(name: string) {
  if (/^[A-Z][a-z]/.test(name)) return class extends expo.SharedObject {};
  return /Async$/.test(name) ? async () => undefined : () => undefined;
}

const toolkitModule = modulesOf(toolkit, played);
const expoModule = modulesOf(expoKits, (parts) => played(Object.assign(new expo.NativeModule(), parts), classOrCall));

forgetLanguages();
Object.assign(globalThis, {
  window: globalThis,
  global: globalThis,
  self: globalThis,
  setImmediate: (job: () => void) => setTimeout(job),
  clearImmediate: clearTimeout,
  requestAnimationFrame: (draw: (time: number) => void) => setTimeout(() => draw(Date.now()), 16),
  cancelAnimationFrame: clearTimeout,
  RN$Bridgeless: true,
  RN$enableMicrotasksInReact: true,
  RN$registerCallableModule: registerCallableModule,
  nativeFabricUIManager: drawingLayer,
  nativePerformanceNow: Date.now,
  nativeModuleProxy: new Proxy({}, { get: (_, name) => toolkitModule(String(name)) }),
  __turboModuleProxy: toolkitModule,
  __nativeComponentRegistry__hasComponent: () => true,
  RN$LegacyInterop_UIManager_getConstants: () => oldViews,
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
  HermesInternal: {
    hasPromise: () => true,
    useEngineQueue: () => true,
    enablePromiseRejectionTracker() {},
    getRuntimeProperties: () => ({}),
  },
  // With this the animation library moves nothing.
  jest: {},
  __workletsModuleProxy: new Proxy({}, { get: () => () => ({}) }),
  __reanimatedModuleProxy: played({}),
  _getAnimationTimestamp: Date.now,
});
expo.modules = new Proxy({}, { get: (_, name) => expoModule(String(name)) ?? undefined }) as never;
expo.getViewConfig = () => ({ validAttributes: {}, directEventTypes: {} });

export { alertButtons } from './alerts';
export { emit } from './events';
export type { ask } from './network';
export { tell, textOf, visible, type View } from './screen';
export type { Setup, System } from './setup';
export { problems } from './toolkit';

export const startApp = () => callApp('AppRegistry').runApplication('TavroPoc', { rootTag: 1 });
