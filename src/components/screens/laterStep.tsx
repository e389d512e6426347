import type {Route} from '#/components/headers/screenOptions';
import {screenLayout} from '#/components/messages/ErrorBoundary';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {EmptyScreen} from './EmptyScreen';

const isOpenedByDeepLink = ({params = {}}: {params?: object}) => 'deepLinkParams' in params;

/**
 * Marks a route that only makes sense after an earlier step, such as a confirmation. If a deep link opens the
 * route, the user sees a message with a button to the home screen instead.
 */
export const laterStep = ({options = {}, ...route}: Route): Route => ({
  ...route,
  options(properties) {
    if (isOpenedByDeepLink(properties.route)) {
      return {title: ''};
    }
    return typeof options === 'function' ? options(properties) : options;
  },
  layout: ({children, route: openRoute}) =>
    isOpenedByDeepLink(openRoute) ? <NothingToContinue /> : screenLayout({children}),
});

export const NothingToContinue = () => (
  <EmptyScreen
    actionText={translate('repayment_empty_payments_go_home')}
    onAction={() => navigate({routeName: 'Home', params: {screen: 'Home'}})}
    title={translate('nothing_here')}
  />
);
