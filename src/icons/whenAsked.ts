/** A table that is composed when somebody first asks for one of its entries: a start shows few icons. */
export function whenAsked<Table extends object>(compose: () => Table): Table {
  const table = {} as Table;
  let isComposed = false;
  const whole = () => {
    if (!isComposed) Object.assign(table, compose());
    isComposed = true;
    return table;
  };
  return new Proxy(table, {
    get: (_, name) => Reflect.get(whole(), name),
    has: (_, name) => Reflect.has(whole(), name),
    ownKeys: () => Reflect.ownKeys(whole()),
    getOwnPropertyDescriptor: (_, name) => Reflect.getOwnPropertyDescriptor(whole(), name),
  });
}
