import { useEffect } from 'react';

import { reset } from '../../navigation/service';
import type { StillPhoto } from '../../platform/camera';

/** Whether the page was given a photo to show. When a link opened the page it has none, and leads on to the map. */
export function useHasPhoto({ image }: { image?: StillPhoto }) {
  const hasPhoto = !!image;
  useEffect(() => {
    if (!hasPhoto) reset();
  }, [hasPhoto]);
  return hasPhoto;
}
