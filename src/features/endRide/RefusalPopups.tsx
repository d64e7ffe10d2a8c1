import { useEffect } from 'react';

import { PopupsOfTable } from '../../components';
import { useAppDispatch } from '../../store';
import type { Obstacle } from './endRefusals';
import { setObstacle } from './endRefusals';
import { refusalPopups, reportedRefusalPopups } from './refusalTable';

interface RefusalPopupsProps {
  onRetry: () => void;
  /** Whether analytics are told of each press. */
  isReported?: boolean;
}

/** The popups that tell why the ride can't end yet, and what to do about it. */
export function RefusalPopups({ onRetry, isReported }: RefusalPopupsProps) {
  const dispatch = useAppDispatch();

  // What kept an earlier ride from ending says nothing about this one.
  useEffect(() => {
    for (const obstacle of Object.keys(refusalPopups) as Obstacle[]) dispatch(setObstacle(obstacle, false));
  }, [dispatch]);

  return <PopupsOfTable popups={isReported ? reportedRefusalPopups : refusalPopups} known={onRetry} />;
}
