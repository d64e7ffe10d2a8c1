import type { BrowserContext, Page } from 'playwright-core';

/** A component as the view library shows it to developer tools. It marks those that it has drawn. */
interface Fiber {
  flags: number;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
}

interface Counted {
  components: number;
  modules: number;
  /** The modules that ran before anything was drawn. */
  modulesFirst?: number;
}

/** Counts the components drawn and the modules run in each page that the context opens. */
export const countWork = (context: BrowserContext) =>
  context.addInitScript(() => {
    const DRAWN = 1;
    type Define = (run: (...parts: unknown[]) => unknown, ...rest: unknown[]) => void;
    let define: Define;
    // Only methods: the runner of this script adds a helper to named functions, which the page doesn't have.
    const hooks = {
      counted: { components: 0, modules: 0 } as Counted,
      countDrawn(first: Fiber | null) {
        for (let fiber = first; fiber; fiber = fiber.sibling) {
          if (fiber.flags & DRAWN) hooks.counted.components += 1;
          if (fiber.child !== fiber.alternate?.child) hooks.countDrawn(fiber.child);
        }
      },
      get __d(): Define {
        return (run, ...rest) =>
          define(
            (...parts) => {
              hooks.counted.modules += 1;
              return run(...parts);
            },
            ...rest,
          );
      },
      set __d(value) {
        define = value;
      },
      __REACT_DEVTOOLS_GLOBAL_HOOK__: {
        supportsFiber: true,
        inject() {},
        onCommitFiberUnmount() {},
        onCommitFiberRoot(_renderer: number, { current }: { current: Fiber }) {
          hooks.counted.modulesFirst ??= hooks.counted.modules;
          hooks.countDrawn(current);
        },
      },
    };
    Object.defineProperties(window, Object.getOwnPropertyDescriptors(hooks));
  });

export const countedIn = (page: Page) => page.evaluate(() => (window as unknown as { counted: Counted }).counted);
