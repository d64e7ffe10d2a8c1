import { Asset } from 'expo-asset';

async function loadFont([family, file]: [string, number]) {
  const font = new FontFace(family, `url(${Asset.fromModule(file).uri})`);
  document.fonts.add(font);
  await font.load();
}

/** The toolkit measures letters until each font has come, which browsers tell by themselves. */
export async function loadFonts(files: Record<string, number>) {
  await Promise.all(Object.entries(files).map(loadFont));
}
