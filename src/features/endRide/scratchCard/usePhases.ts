import { useCallback, useRef, useState } from 'react';

import { useFrames, type Segment } from './useFrames';

const opening: Segment = { first: 0, last: 29 };
const waiting: Segment = { first: 30, last: 118 };
const answerIn: Segment = { first: 119, last: 166 };
const ready: Segment = { first: 167, last: 196 };
const reveal: Segment = { first: 197, last: 232, speed: 0.5 };

/** The phases of the card's animation. A change takes effect when the running segment has ended. */
export function usePhases() {
  const isAnswered = useRef(false);
  const isPressed = useRef(false);
  const [running, run] = useState(opening);
  const [isOver, setOver] = useState(false);

  // A new record each time, so that the same segment can run again.
  const frame = useFrames(running, () => {
    const { first } = running;
    if (first < answerIn.first) run({ ...(isAnswered.current ? answerIn : waiting) });
    else if (first < reveal.first) run({ ...(isPressed.current ? reveal : ready) });
    else setOver(true);
  });

  return {
    frame,
    canOpen: running.first === ready.first,
    isRevealing: running.first === reveal.first,
    isOver,
    /** Called when the server has told what is on the card. */
    answered: useCallback(() => {
      isAnswered.current = true;
    }, []),
    open: useCallback(() => {
      isPressed.current = true;
    }, []),
  };
}
