import { Component, Suspense, type ReactNode } from 'react';
import { forgetFailedLoads } from '../shared/navigation/lazyScreen';
import { NotLoaded } from './NotLoaded';

interface CardPlaceProps {
  /** As high as the card, so that nothing below it jumps when its code has come. */
  fallback: ReactNode;
  children: ReactNode;
}

/** Where a card of `lazyParts.ts` stands. Whatever is wrong with it, the rest of the home goes on. */
export class CardPlace extends Component<CardPlaceProps, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch(failure: unknown) {
    console.error('[mobile] home card failed', failure);
  }

  tryAgain = () => {
    forgetFailedLoads();
    this.setState({ failed: false });
  };

  override render() {
    const { fallback, children } = this.props;
    if (this.state.failed) return <NotLoaded text="这张卡片没有打开" onRetry={this.tryAgain} />;
    return <Suspense fallback={fallback}>{children}</Suspense>;
  }
}
