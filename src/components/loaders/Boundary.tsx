import { Component, type ReactNode } from 'react';

interface BoundaryProps {
  /** Stands in place of what can't be drawn; `again` draws it once more. */
  failure: (again: () => void) => ReactNode;
  children: ReactNode;
}

/** What can't be drawn, as for a record of an odd shape, would end the whole app: here it costs only itself. */
export class Boundary extends Component<BoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  again = () => this.setState({ hasFailed: false });

  render() {
    const { failure, children } = this.props;
    return this.state.hasFailed ? failure(this.again) : children;
  }
}
