import { Component, type ReactNode } from 'react';

interface Props {
  children: ReactNode;
  /** Stands in place of what can't be drawn. */
  fallback?: ReactNode;
  onError?: (error: Error) => void;
}

/** Keeps a part that can't be drawn from taking its whole page down: what it shows comes from outside. */
export class Boundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error) {
    this.props.onError?.(error);
  }

  override render() {
    return this.state.hasFailed ? this.props.fallback : this.props.children;
  }
}
