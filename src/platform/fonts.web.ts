import { Asset } from 'expo-asset';

/** Fonts that are loading or loaded, by family: the map asks for one of the app's own again. */
const known: Record<string, FontFace> = {};

async function loadFont([family, file]: [string, number], isAwaited: boolean) {
  const font = (known[family] ??= new FontFace(family, `url(${Asset.fromModule(file).uri})`));
  document.fonts.add(font);
  if (isAwaited) await font.load();
}

/** Loads fonts without the toolkit, which would measure letters again and again until each font has come. */
export async function loadFonts(files: Record<string, number>, isAwaited = true) {
  await Promise.all(Object.entries(files).map((one) => loadFont(one, isAwaited)));
}
