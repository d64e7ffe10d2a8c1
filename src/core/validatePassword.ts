/** Eight signs or more, each of which every keyboard has; no blank and no backquote. */
export const validatePassword = (text: string) => /^[!-_a-~]{8,}$/.test(text);
