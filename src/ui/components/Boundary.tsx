import { Component, type PropsWithChildren, type ReactNode } from 'react';
import { recordError } from '@/platform/vendors/crashReports';

type Props = PropsWithChildren<{
  /** The data that the children show. If it changes after a fault, the children are drawn again. */
  subject?: unknown;
  /** Draws something in place of the children after a fault. Without this function, nothing is drawn. */
  instead?: (tryAgain: () => void) => ReactNode;
  onFault?: () => void;
}>;

/**
 * Records an error that is thrown while the children are drawn. Without a boundary, such an error would close the app.
 */
export class Boundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    recordError(error);
    this.props.onFault?.();
  }

  override componentDidUpdate({ subject }: Props) {
    if (this.state.hasFailed && subject !== this.props.subject) this.tryAgain();
  }

  tryAgain = () => this.setState({ hasFailed: false });

  override render() {
    const { instead, children } = this.props;
    return this.state.hasFailed ? instead?.(this.tryAgain) : children;
  }
}
