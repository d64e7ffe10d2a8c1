/** These entries of a table alone. */
export const pick = <T extends object, K extends keyof T>(table: T, ...keys: K[]): Pick<T, K> =>
  Object.fromEntries(keys.map((key) => [key, table[key]])) as Pick<T, K>;
