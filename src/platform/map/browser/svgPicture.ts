import type { ImageURISource } from 'react-native';

const pictures = new Map<string, ImageURISource>();

const sizeIn = (svg: string, side: string) => Number(new RegExp(` ${side}="([\\d.]+)`).exec(svg)?.[1]);

/** Markup as a picture of its own size; equal markup gives the same one. */
export function svgPicture(svg: string) {
  const known = pictures.get(svg);
  if (known) return known;
  // A picture doesn't see the page's fonts.
  const markup = svg.replace('<svg ', '<svg font-family="system-ui, sans-serif" ');
  const picture = {
    uri: `data:image/svg+xml,${encodeURIComponent(markup)}`,
    width: sizeIn(svg, 'width'),
    height: sizeIn(svg, 'height'),
  };
  pictures.set(svg, picture);
  return picture;
}
