const nothing = () => undefined;

/** A native module with these parts. It takes every other call, and answers nothing. */
export const played = <Parts extends object>(parts: Parts, rest = (_name: string): unknown => nothing): Parts =>
  new Proxy(parts, {
    get: (_, name) =>
      typeof name === 'symbol' || name === 'then' || name in parts ? Reflect.get(parts, name) : rest(name),
  });
