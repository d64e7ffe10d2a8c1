/** An action is a plain record; its sender names the fields beside `type`. */
export interface Action {
  type: string;
  [field: string]: any;
}

type FieldChange<Value, State> = Value | ((action: Action, state: State) => Value);

/** New values by field, fixed or computed from the action; a record without fields makes a plain copy. */
export type FieldChanges<State> = { [Field in keyof State]?: FieldChange<State[Field], State> };

/** Returns the whole next state, or the given one when nothing changes. */
export type NextState<State> = (state: State, action: Action, initial: State) => State;

declare const reads: unique symbol;
declare const carried: unique symbol;

/** Takes one field of the action. */
export type Read<Field extends string> = ((action: Action) => any) & { [reads]: Field };

type FieldsRead<State, Changes> = {
  [
    Field in keyof Changes as Changes[Field] extends { [reads]: infer Own extends string } ? Own : never
  ]: Field extends keyof State ? State[Field] : unknown;
};

type Optional<Fields> = { [Field in keyof Fields]: undefined extends Fields[Field] ? Field : never }[keyof Fields];

/** A field that may be null in the state may be null or absent in the action. */
type Loose<Fields> = {
  [Field in keyof Fields]: null extends Fields[Field] ? Fields[Field] | undefined : Fields[Field];
};

/** A field that the state may lack may be absent in the action. */
type Sendable<Fields> = Omit<Loose<Fields>, Optional<Fields>> & Partial<Pick<Fields, Optional<Fields>>>;

/** What the actions of each type have to carry: the fields that a slice takes over, in the types of its state. */
type Carried<State, Table> = { [Type in keyof Table]: Sendable<FieldsRead<State, Table[Type]>> };

export type CarriedBy<Reducer> = Reducer extends { [carried]: infer Fields } ? Fields : never;

/**
 * Makes a reducer from a first state and a table of changes by action type. State is never frozen or copied deeply: its
 * records are shared with those who sent them.
 */
export function slice<
  State extends object,
  const Table extends Record<string, FieldChanges<NoInfer<State>> | NextState<NoInfer<State>>>,
>(initial: State, table: Table) {
  const changes = new Map(Object.entries(table));

  const reducer = (state: State = initial, action: Action): State => {
    const change = changes.get(action.type);
    if (!change) return state;
    if (typeof change === 'function') return change(state, action, initial);

    const next = { ...state };
    for (const field of Object.keys(change) as (keyof State)[]) {
      const value = change[field];
      next[field] = typeof value === 'function' ? value(action, state) : value;
    }
    return next;
  };
  return reducer as typeof reducer & { [carried]: Carried<State, Table> };
}

/** The value of an action field; absent when the action lacks it. */
export const from = <Field extends string>(field: Field) => ((action: Action) => action[field]) as Read<Field>;

export const payload = from('payload');

/** Takes over the action's fields under their own names. */
export const copy = <Field extends string>(...fields: Field[]) =>
  Object.fromEntries(fields.map((field) => [field, from(field)])) as { [Own in Field]: Read<Own> };

/** Whether a call is under way, as most slices note it. */
export const busy = { isLoading: true };
export const done = { isLoading: false };

/** Turns a flag to its opposite. */
export const flip = <Field extends string>(field: Field) =>
  ({ [field]: (_action: Action, state: any) => !state[field] }) as Record<
    Field,
    (action: Action, state: any) => boolean
  >;

/** Sets the field that the action names in `prop` to its `value`. */
export const setProp = <State extends object>(state: State, { prop, value }: Action): State => ({
  ...state,
  [prop]: value,
});

export const reset = <State extends object>(_state: State, _action: Action, initial: State): State => ({ ...initial });
