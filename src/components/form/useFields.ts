import { useState } from 'react';

type Values<Name extends string> = Record<Name, string>;

export interface Rule<Name extends string> {
  /** The first value. */
  first?: string;
  /** Cleans what was typed; also gets the text before it. */
  clean?(text: string, before: string): string;
  isWrong?(text: string, all: Values<Name>): boolean;
  /** The error text. */
  message?: string;
  /** Marked from the first letter on. By itself a field is marked once the customer has left it. */
  isMarkedWhileTyping?: boolean;
}

/** What a `Field` needs. */
export interface FieldState {
  value: string;
  /** Whether to show the error. */
  isWrong: boolean;
  /** Checked and valid. */
  isGood?: boolean;
  /** The text for either. */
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
    /** For texts that come from elsewhere: a suggestion, a scan. */
    set: (changes: Partial<Values<Name>>) => setValues((all) => ({ ...all, ...changes })),
    /** For a form that judges when its button is pressed. */
    markAll: () => setMarked(names),
    /** Begins anew: an empty form has nothing wrong in it yet. */
    reset() {
      setValues(begin);
      setMarked([]);
    },
  };
}
