import { Component, type ComponentType, type ReactNode } from 'react';

interface BoundaryProps {
  /** Stands in place of what can't be drawn; `onRetry` draws it once more. */
  failure: ComponentType<{ onRetry: () => void }>;
  children: ReactNode;
}

/** What can't be drawn, as for a record of an odd shape, would end the whole app: here it costs only itself. */
export class Boundary extends Component<BoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  again = () => this.setState({ hasFailed: false });

  render() {
    const { failure: Failure, children } = this.props;
    return this.state.hasFailed ? <Failure onRetry={this.again} /> : children;
  }
}
