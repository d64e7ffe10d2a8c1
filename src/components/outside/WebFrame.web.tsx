import type { WebFrameProps } from './WebFrame';

/** A script in the address would run as the app itself. */
const isPage = (address: string) => /^(https?:|about:blank$)/i.test(address);

export const WebFrame = ({ address, title, onLoadEnd }: WebFrameProps) => (
  <iframe
    src={isPage(address) ? address : undefined}
    title={title || address}
    onLoad={() => onLoadEnd(false)}
    style={{ flex: 1, width: '100%', border: 0 }}
  />
);
