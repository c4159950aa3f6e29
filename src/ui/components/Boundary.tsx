import { Component, type PropsWithChildren, type ReactNode } from 'react';
import { recordError } from '@/platform/vendors/crashReports';

type Props = PropsWithChildren<{
  /** What is drawn. When another takes its place, that is tried anew. */
  subject?: unknown;
  /** Stands there after a fault; nothing does without it. */
  instead?: (tryAgain: () => void) => ReactNode;
  onFault?: () => void;
}>;

/** A fault in drawing ends at the nearest of these; without one it would end the app. It is recorded as a crash is. */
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
