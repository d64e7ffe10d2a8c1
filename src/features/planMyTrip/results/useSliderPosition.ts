import { useEffect, useState } from 'react';

import { eventBus } from '../../../core/eventBus';

/** The position of the card's sheet. Below 0 it is closed. */
export function useSliderPosition(first: number) {
  const [position, setPosition] = useState(first);
  useEffect(() => eventBus.on('a2aSliderChange', (index) => setPosition(Number(index))), []);
  return position;
}
