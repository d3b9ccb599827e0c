import { Component, type ReactNode } from 'react';

interface OwnPlaceProps {
  /** Draws the content. What it throws counts, too. */
  children: () => ReactNode;
}

/**
 * A row or tile of many. One that can't be drawn leaves its own place empty, and nothing else, until
 * it is given other content.
 */
export class OwnPlace extends Component<OwnPlaceProps, { isEmpty: boolean }> {
  state = { isEmpty: false };

  static getDerivedStateFromError() {
    return { isEmpty: true };
  }

  componentDidUpdate(before: OwnPlaceProps): void {
    if (this.state.isEmpty && before.children !== this.props.children) {
      this.setState({ isEmpty: false });
    }
  }

  componentDidCatch(error: unknown): void {
    console.error('A row or tile could not be drawn:', error);
  }

  render(): ReactNode {
    return this.state.isEmpty ? null : this.props.children();
  }
}
