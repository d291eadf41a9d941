import { Component, type ReactNode } from 'react';
import { logError } from '../../utils/logError';

type BoundaryProps = {
  children: ReactNode;
  /** What it shows: something else is tried anew. */
  of?: unknown;
  /** Draws what stands in place of something that couldn't be drawn. */
  renderFailed: (tryAgain: () => void) => ReactNode;
  /** Runs before anything in it is cleaned up. */
  onFail?: () => void;
};

/** Keeps what can't be drawn from taking everything around it along. */
export class Boundary extends Component<BoundaryProps, { hasFailed: boolean; of: unknown }> {
  state = { hasFailed: false, of: this.props.of };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  static getDerivedStateFromProps = ({ of }: BoundaryProps, state: { of: unknown }) => (of === state.of ? null : { hasFailed: false, of });

  componentDidCatch(error: unknown) {
    logError(error);
    this.props.onFail?.();
  }

  private readonly tryAgain = () => this.setState({ hasFailed: false });

  render() {
    return this.state.hasFailed ? this.props.renderFailed(this.tryAgain) : this.props.children;
  }
}
