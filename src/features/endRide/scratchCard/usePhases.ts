import { useCallback, useRef, useState } from 'react';

import { useFrames, type Segment } from './useFrames';

const opening: Segment = { first: 0, last: 29 };
const waiting: Segment = { first: 30, last: 118 };
const answerIn: Segment = { first: 119, last: 166 };
const ready: Segment = { first: 167, last: 196 };
const reveal: Segment = { first: 197, last: 232, speed: 0.5 };

/** The course of the card. What happens meanwhile takes effect when the running segment ends. */
export function usePhases() {
  const isAnswered = useRef(false);
  const isPressed = useRef(false);
  const [running, run] = useState(opening);
  const [isOver, setOver] = useState(false);

  // A record of its own each time: the same segment runs again.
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
    /** The server has said what the card holds. */
    answered: useCallback(() => {
      isAnswered.current = true;
    }, []),
    open: useCallback(() => {
      isPressed.current = true;
    }, []),
  };
}
