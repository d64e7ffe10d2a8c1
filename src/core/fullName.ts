/** Somebody with one name only goes by that name. */
export const fullName = (...names: (string | null | undefined)[]) => names.filter(Boolean).join(' ');
