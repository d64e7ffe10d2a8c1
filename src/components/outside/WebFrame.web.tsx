import { useEffect } from 'react';

import type { WebFrameProps } from './WebFrame';

export function WebFrame({ address, title, onLoadEnd }: WebFrameProps) {
  // A script in the address would run as the app itself.
  const page = /^https?:/i.test(address) ? address : undefined;

  useEffect(() => {
    // An empty frame is loaded before anybody hears it.
    if (!page) onLoadEnd(false);
  }, [page, onLoadEnd]);

  return (
    <iframe
      src={page}
      title={title || address}
      onLoad={() => onLoadEnd(false)}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
}
