import { Component, Suspense, type ReactNode } from 'react';
import { CodeNotLoaded, forgetFailedLoads } from '../shared/navigation/lazyScreen';
import { useAuth } from '../shared/session/AuthProvider';
import { Loading } from '../shared/views/LoadStates';
import { PageFailed } from '../shared/views/PageFailed';
import { useLate } from '../shared/views/useLate';

/**
 * Around every screen. Each session gets its own, so that nothing of what one person had opened or
 * typed shows to the next.
 */
export function ScreenBoundary({ children }: { children: ReactNode }) {
  return <FailureBoundary key={useAuth().session}>{children}</FailureBoundary>;
}

/** A screen that can't be loaded or drawn takes only itself down, and can be tried again. */
export class FailureBoundary extends Component<{ children: ReactNode }, { failure?: unknown }> {
  override state: { failure?: unknown } = {};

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
    const { failure } = this.state;
    if (failure) {
      const hint = failure instanceof CodeNotLoaded ? undefined : '应用出了点问题，已记录的内容都在';
      return <PageFailed title="这个页面没有打开" hint={hint} onRetry={this.tryAgain} />;
    }
    return <Suspense fallback={<CodeOnItsWay />}>{this.props.children}</Suspense>;
  }
}

/** Code mostly comes at once, and the page then draws a placeholder of its own shape. */
const CodeOnItsWay = () => (useLate(300) ? <Loading /> : null);
