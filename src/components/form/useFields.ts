import { useState } from 'react';

type Values<Name extends string> = Record<Name, string>;

export interface Rule<Name extends string> {
  /** The first value. */
  first?: string;
  /** Cleans what was typed. It also gets the text before the change. */
  clean?(text: string, before: string): string;
  isWrong?(text: string, all: Values<Name>): boolean;
  /** The error text. */
  message?: string;
  /** Shows the error from the first letter on. Without this it is shown when the customer has left the field. */
  isMarkedWhileTyping?: boolean;
}

/** What a `Field` needs. */
export interface FieldState {
  value: string;
  /** Whether the error is shown. */
  isWrong: boolean;
  /** Checked and valid. */
  isGood?: boolean;
  /** The text for the error, or for a valid value. */
  message?: string;
  onChangeText(text: string): void;
  onBlur(): void;
}

export const isEmpty = (text: string) => !text.trim();

/** The texts of a form, with what each of them has to be. */
export function useFields<Name extends string>(rules: Record<Name, Rule<Name>>) {
  const names = Object.keys(rules) as Name[];
  const begin = () => Object.fromEntries(names.map((name) => [name, rules[name].first ?? ''])) as Values<Name>;
  const [values, setValues] = useState(begin);
  const [marked, setMarked] = useState<readonly Name[]>([]);
  const isWrong = (name: Name) => !!rules[name].isWrong?.(values[name], values);
  const mark = (name: Name) => setMarked((all) => (all.includes(name) ? all : [...all, name]));

  const stateOf = (name: Name): FieldState => {
    const { clean, message, isMarkedWhileTyping } = rules[name];
    return {
      value: values[name],
      isWrong: marked.includes(name) && isWrong(name),
      message,
      onChangeText(text) {
        setValues((all) => ({ ...all, [name]: clean ? clean(text, all[name]) : text }));
        if (isMarkedWhileTyping) mark(name);
      },
      onBlur: () => mark(name),
    };
  };

  return {
    values,
    fields: Object.fromEntries(names.map((name) => [name, stateOf(name)])) as Record<Name, FieldState>,
    isRight: !names.some(isWrong),
    /** Sets values that weren't typed, such as a suggestion or a scan. */
    set: (changes: Partial<Values<Name>>) => setValues((all) => ({ ...all, ...changes })),
    /** Shows all errors, for a form that checks its fields when its button is pressed. */
    markAll: () => setMarked(names),
    /** Empties the form, and shows no errors yet. */
    reset() {
      setValues(begin);
      setMarked([]);
    },
  };
}
