import { useWindowDimensions } from 'react-native';

/** For the words below a picture, the dots and the buttons. */
const ROOM_BELOW = 280;

/** How high a picture is that fills the window's width, as far as a low window has room for it. */
export function useImageHeight({ width, height }: { width: number; height: number }) {
  const window = useWindowDimensions();
  return Math.min((window.width * height) / width, window.height - ROOM_BELOW);
}
