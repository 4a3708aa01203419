import { Component, Suspense, type ReactNode } from 'react';
import { LoadFailed, Loading } from '../shared/LoadStates';
import { forgetFailedLoads } from '../shared/lazyScreen';

/** A screen that can't be loaded or drawn takes only itself down, and can be tried again. */
export class ScreenBoundary extends Component<{ children: ReactNode }, { failure: unknown }> {
  override state = { failure: undefined };

  static getDerivedStateFromError(failure: unknown) {
    return { failure: failure ?? new Error() };
  }

  override componentDidCatch(failure: unknown) {
    console.error('[mobile] screen failed', failure);
  }

  /** Who leaves and comes back wants to try again, too. */
  override componentWillUnmount() {
    forgetFailedLoads();
  }

  tryAgain = () => {
    forgetFailedLoads();
    this.setState({ failure: undefined });
  };

  override render() {
    if (this.state.failure) {
      return <LoadFailed title="这个页面没有打开" onRetry={this.tryAgain} />;
    }
    return <Suspense fallback={<Loading />}>{this.props.children}</Suspense>;
  }
}
