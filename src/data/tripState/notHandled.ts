import type { FlowState, UnhandledScene } from '../../store/records';

/** Stands for the scene of an entry that no rule covers. */
export function notHandled(flow: 'A2A' | 'A2B', nextState: FlowState): UnhandledScene {
  const text = `Not Handle situation ${flow}`;
  return { id: -999, sceneName: text, errorMessage: text, nextState };
}
