/** The entries of a table that another one holds too. */
export const pick = <T extends object, K extends keyof T>(table: T, ...keys: K[]): Pick<T, K> =>
  Object.fromEntries(keys.map((key) => [key, table[key]])) as Pick<T, K>;
