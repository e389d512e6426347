import {Component, type ReactElement, type ReactNode} from 'react';
import {reportError} from '#/core/reportError';
import {restartedAfterCrash} from '#/core/restartedAfterCrash';
import {storeReference} from '#/core/storeReference';
import {translate} from '#/localisation/i18n';
import {ErrorScreen} from './ErrorScreen';

interface FaultBoundaryProps {
  children: ReactNode;
  /** It holds a part of a screen, which is left out when it fails. The rest of the screen stays. */
  isPart?: boolean;
}

/** Keeps a fault in what it holds from taking more of the app with it. */
export class ErrorBoundary extends Component<FaultBoundaryProps, {hasFailed: boolean}> {
  state = {hasFailed: false};

  static getDerivedStateFromError() {
    return {hasFailed: true};
  }

  componentDidCatch(error: unknown) {
    reportError(error);
  }

  /** Clears the store's data: what the screen failed on is in there, so a retry would fail too. */
  startAnew = () => {
    storeReference.dispatch(restartedAfterCrash());
    this.setState({hasFailed: false});
  };

  render() {
    const {children, isPart} = this.props;
    if (!this.state.hasFailed) {
      return children;
    }
    return isPart ? null : (
      <ErrorScreen errorMessage={translate('generic_error')} canRetry onRetry={this.startAnew} />
    );
  }
}

/** For a navigator: each of its screens fails alone. */
export const screenLayout = ({children}: {children: ReactElement}) => (
  <ErrorBoundary>{children}</ErrorBoundary>
);
