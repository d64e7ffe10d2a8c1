/** What a phone's engine knows of languages. */
const KNOWN = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];

/** Takes from this engine what that of a phone lacks. */
export function forgetLanguages() {
  for (const name of Object.keys(Object.getOwnPropertyDescriptors(Intl))) {
    if (!KNOWN.includes(name)) Reflect.deleteProperty(Intl, name);
  }
}
