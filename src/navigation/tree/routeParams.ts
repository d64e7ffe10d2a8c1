import type { Navigator, Row } from './rows';
import type { root } from './table';

interface Nested {
  screen?: string;
  params?: object;
}

/** What a screen says it takes. */
type ParamsOf<R extends Row> = R extends { nest: Navigator }
  ? Nested
  : R extends { load: () => Promise<{ default: (props: infer Props) => any }> }
    ? Props extends { params?: infer Params }
      ? NonNullable<Params>
      : object
    : unknown;

type Pairs<N> =
  N extends Navigator<infer Screens>
    ? {
        [Name in keyof Screens]:
          [Name, ParamsOf<Screens[Name]>] | (Screens[Name] extends { nest: infer Inner } ? Pairs<Inner> : never);
      }[keyof Screens]
    : never;

type ParamsByRoute = { [Pair in Pairs<typeof root> as Pair[0] & string]: Pair[1] };

// The service lies below this table, so the table hands its types down instead of being asked for them.
declare module '../service/actions' {
  // eslint-disable-next-line @typescript-eslint/no-empty-object-type
  interface RouteParams extends ParamsByRoute {}
}
