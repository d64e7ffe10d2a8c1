import { useEffect, useState } from 'react';

import type { WebFrameProps } from './WebFrame';

/** Adds the visit to an address, since browsers show an old copy of a page with the same address. */
function withVisit(page: string, visit: number) {
  const address = new URL(page);
  address.searchParams.set('visit', String(visit));
  return address.href;
}

export function WebFrame({ address, title, isFresh, onLoadEnd }: WebFrameProps) {
  // A script in the address would run as the app itself.
  const page = /^https?:/i.test(address) ? address : undefined;
  const [visit] = useState(Date.now);

  useEffect(() => {
    // Without a page, the frame's own load ends too early to be heard.
    if (!page) onLoadEnd(false);
  }, [page, onLoadEnd]);

  return (
    <iframe
      src={page && isFresh ? withVisit(page, visit) : page}
      title={title || address}
      onLoad={() => onLoadEnd(false)}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
}
