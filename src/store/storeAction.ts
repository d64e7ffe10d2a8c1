import type * as actionTypes from './actionTypes';
import type { Carried } from './rootReducer';

type Value<Table> = Table[keyof Table];
type Names<Entry> = Entry extends string ? Entry : Value<Entry>;
type Name = Extract<
  { [Group in keyof typeof actionTypes]: Names<(typeof actionTypes)[Group]> }[keyof typeof actionTypes],
  string
>;

/**
 * A plain record with the type first. This lets the compiler look an action up instead of comparing it with all others.
 */
type Plain<Fields> = { [Field in keyof Fields]: Fields[Field] };

/** An action with all the fields that the slices take over from it, in their types. It may carry further fields. */
export type StoreAction = {
  [Type in Name]: Plain<{ type: Type; [field: string]: any } & (Type extends keyof Carried ? Carried[Type] : unknown)>;
}[Name];
