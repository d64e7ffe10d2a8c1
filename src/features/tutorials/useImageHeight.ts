import { useWindowDimensions } from 'react-native';

/** The room below a picture for the texts, the dots and the buttons. */
const ROOM_BELOW = 280;

/** The height of a picture that is as wide as the window. In a low window it is limited. */
export function useImageHeight({ width, height }: { width: number; height: number }) {
  const window = useWindowDimensions();
  return Math.min((window.width * height) / width, window.height - ROOM_BELOW);
}
