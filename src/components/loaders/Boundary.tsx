import { Component, type ComponentType, type ReactNode } from 'react';

interface BoundaryProps {
  /** Shown in place of what can't be drawn. `onRetry` draws that once more. */
  failure: ComponentType<{ onRetry: () => void }>;
  children: ReactNode;
}

/** Keeps a part of the app that can't be drawn, as for a record of an odd shape, from ending the whole app. */
export class Boundary extends Component<BoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  again = () => this.setState({ hasFailed: false });

  render() {
    const { failure: Failure, children } = this.props;
    return this.state.hasFailed ? <Failure onRetry={this.again} /> : children;
  }
}
