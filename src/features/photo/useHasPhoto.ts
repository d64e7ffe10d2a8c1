import { useEffect } from 'react';

import { reset } from '../../navigation/service';
import type { StillPhoto } from '../../platform/camera';

/** Whether a page got the photo that it shows. A link brings none, and leads on to the map. */
export function useHasPhoto({ image }: { image?: StillPhoto }) {
  const hasPhoto = !!image;
  useEffect(() => {
    if (!hasPhoto) reset();
  }, [hasPhoto]);
  return hasPhoto;
}
