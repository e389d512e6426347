import {Component, type ReactNode} from 'react';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {reportError} from '#/core/reportError';
import {storeReference} from '#/core/storeReference';
import {translate} from '#/localisation/i18n';
import {startedAnew} from '#/session/auth/actions';

interface Props {
  children: ReactNode;
}

/** Replaces a screen that failed to render, which would otherwise leave the page blank. */
export class UnexpectedErrorScreen extends Component<Props, {hasFailed: boolean}> {
  state = {hasFailed: false};

  static getDerivedStateFromError() {
    return {hasFailed: true};
  }

  componentDidCatch(error: unknown) {
    reportError(error);
  }

  /** Clears the store's data: what the screen failed on is in there, so a retry would fail too. */
  startAnew = () => {
    storeReference.dispatch(startedAnew());
    this.setState({hasFailed: false});
  };

  render() {
    return this.state.hasFailed ? (
      <ErrorScreen errorMessage={translate('generic_error')} canRetry onRetry={this.startAnew} />
    ) : (
      this.props.children
    );
  }
}
