let family = 'OpenSans-Regular';

/** The font family that the configuration names; texts choose theirs by language. */
export const Fonts = {
  setFontFamily: (name: string) => (family = name),
  fontFamily: () => family,
};
