const RUN = '[^\\s@"<>()[\\]\\\\.,;:]+';
const QUOTED = '".+"';
const ADDRESS_IN_NUMBERS = '\\[\\d{1,3}(?:\\.\\d{1,3}){3}\\]';
const DOMAIN = '(?:[a-zA-Z\\d-]+\\.)+[a-zA-Z]{2,}';

const EMAIL = new RegExp(`^(?:${RUN}(?:\\.${RUN})*|${QUOTED})@(?:${ADDRESS_IN_NUMBERS}|${DOMAIN})$`);

export const isEmail = (text: string) => EMAIL.test(text);
