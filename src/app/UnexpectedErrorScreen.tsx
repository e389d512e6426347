import {Component, type ReactNode} from 'react';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {reportError} from '#/core/reportError';
import {translate} from '#/localisation/i18n';

interface Props {
  children: ReactNode;
}

/** Takes the place of a screen that failed to draw itself, which would leave the page blank. */
export class UnexpectedErrorScreen extends Component<Props, {hasFailed: boolean}> {
  state = {hasFailed: false};

  static getDerivedStateFromError() {
    return {hasFailed: true};
  }

  componentDidCatch(error: unknown) {
    reportError(error);
  }

  render() {
    return this.state.hasFailed ? (
      <ErrorScreen
        errorMessage={translate('generic_error')}
        canRetry
        onRetry={() => this.setState({hasFailed: false})}
      />
    ) : (
      this.props.children
    );
  }
}
