import { Component, type ReactNode } from 'react';
import { logError } from '../../utils/logError';

type BoundaryProps = {
  children: ReactNode;
  /** Data that the children show. If it changes after an error, they are rendered again. */
  of?: unknown;
  renderFailed: (tryAgain: () => void) => ReactNode;
  /** Called before the effects of the failed children are cleaned up. */
  onFail?: () => void;
};

/** Error boundary: if its children crash, everything around them keeps working. */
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
