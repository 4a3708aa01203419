import { Component, Suspense, type ReactNode } from 'react';
import { forgetFailedLoads } from '../shared/navigation/lazyScreen';

interface LazyPartProps {
  /** Stands there until the part has come, and when it doesn't come. */
  fallback: ReactNode;
  children: ReactNode;
}

/** For a part that the page can do without: when its code doesn't arrive, nothing else is lost. */
export class LazyPart extends Component<LazyPartProps> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch(failure: unknown) {
    console.warn('[mobile] a part of the page is missing', failure);
    forgetFailedLoads();
  }

  override render() {
    const { fallback, children } = this.props;
    return this.state.failed ? fallback : <Suspense fallback={fallback}>{children}</Suspense>;
  }
}
