import { useWindowDimensions } from 'react-native';

const MOST_OF_WINDOW = 0.6;

/** How high a picture is that fills the window's width. A wide window keeps room for the words below it. */
export function useImageHeight({ width, height }: { width: number; height: number }) {
  const window = useWindowDimensions();
  return Math.min((window.width * height) / width, window.height * MOST_OF_WINDOW);
}
