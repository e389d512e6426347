import {Component, type ReactElement, type ReactNode} from 'react';
import {reportError} from '#/core/reportError';
import {restartedAfterCrash} from '#/core/restartedAfterCrash';
import {storeReference} from '#/core/storeReference';
import {translate} from '#/localisation/i18n';
import {ErrorScreen} from './ErrorScreen';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Set this around a part of a screen. If that part fails to render, only that part disappears. */
  isPart?: boolean;
}

/** Shows an error screen instead of children that fail to render, or nothing if `isPart` is set. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, {hasFailed: boolean}> {
  state = {hasFailed: false};

  static getDerivedStateFromError() {
    return {hasFailed: true};
  }

  componentDidCatch(error: unknown) {
    reportError(error);
  }

  /** Clears the store before the retry, because the data that caused the error is in it. */
  restart = () => {
    storeReference.dispatch(restartedAfterCrash());
    this.setState({hasFailed: false});
  };

  render() {
    const {children, isPart} = this.props;
    if (!this.state.hasFailed) {
      return children;
    }
    return isPart ? null : (
      <ErrorScreen errorMessage={translate('generic_error')} canRetry onRetry={this.restart} />
    );
  }
}

/** Gives each screen of a navigator its own error boundary. Pass it as the navigator's `screenLayout`. */
export const screenLayout = ({children}: {children: ReactElement}) => (
  <ErrorBoundary>{children}</ErrorBoundary>
);
