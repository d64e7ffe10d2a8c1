import { useEffect, useRef, useState } from 'react';

import { scanLicense } from '../../../platform/licenceScanner';
import { readScan, type Scanned } from './scanned';

/** Scans the customer's licence, once for each opening of its page. */
export function useScan(onRead: (found: Scanned) => void) {
  const tell = useRef(onRead);
  const [scan, setScan] = useState(() => readScan({}));
  const [isUnread, setUnread] = useState(false);
  useEffect(() => {
    let isOpen = true;
    const read = async () => {
      const [first] = (await scanLicense()) ?? [];
      if (!isOpen) return;
      if (!first) throw new Error('Nothing was read');
      const found = readScan(first);
      setScan(found);
      tell.current(found);
    };
    read().catch((error: unknown) => {
      console.warn('The licence has to be typed', error);
      if (isOpen) setUnread(true);
    });
    return () => {
      isOpen = false;
    };
  }, []);
  return { scan, isUnread };
}
