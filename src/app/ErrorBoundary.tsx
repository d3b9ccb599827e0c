/*
 * React passes an error thrown while drawing to both handlers: one sets the state that makes
 * `render` switch, the other logs. Errors in event handlers or promises don't arrive here.
 */
import { Component, type ComponentType, type ReactNode } from 'react';

interface Props {
  Fallback: ComponentType<{ error: unknown }>;
  children: ReactNode;
}

/** Replaces everything below it by the fallback after the first error while drawing. */
export class ErrorBoundary extends Component<Props, { caught?: { error: unknown } }> {
  /**
   * The error is wrapped, so that even a thrown `undefined` counts as caught.
   */
  state: { caught?: { error: unknown } } = {};

  static getDerivedStateFromError(error: unknown) {
    return { caught: { error } };
  }

  componentDidCatch(error: unknown): void {
    console.error('Error Boundary caught error:', error);
  }

  render(): ReactNode {
    const { Fallback, children } = this.props;
    return this.state.caught ? <Fallback error={this.state.caught.error} /> : children;
  }
}
