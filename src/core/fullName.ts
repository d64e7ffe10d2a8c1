/** Who has given only one of his names goes by that. */
export const fullName = (...names: (string | null | undefined)[]) => names.filter(Boolean).join(' ');
