import {maybeGetHeaderWithName, type Route, route} from '#/components/headers/screenOptions';
import {laterStep} from '#/components/screens/laterStep';
import {InboxScreen} from './inbox/screens/InboxScreen';
import {BillPaymentMenuScreen} from './screens/BillPaymentMenuScreen';
import {CategoryScreen} from './screens/CategoryScreen';
import {SecondarySection} from './screens/SecondarySection';
import {SeeAllTopupsAndServicesScreen} from './screens/SeeAllTopupsAndServicesScreen';
import {SearchScreenV2} from './search/SearchScreenV2';

declare module '#/core/navigation' {
  interface RouteParams {
    /** The navigator of the tabs, which has the same name as its first tab. `screen` selects another tab. */
    Home: {screen?: string} | undefined;
    CategoryScreen: {title?: string} | undefined;
    BillPaymentMenu: undefined;
    SeeAllTopupsAndServicesScreen: undefined;
    Inbox: undefined;
    SecondarySection: {title?: string} | undefined;
    SearchV2: undefined;
  }
}

export const homeRoutes: Route[] = [
  laterStep({
    name: 'CategoryScreen',
    getComponent: () => CategoryScreen,
    options: properties => maybeGetHeaderWithName(undefined, properties),
  }),
  laterStep(route('BillPaymentMenu', () => BillPaymentMenuScreen, 'payment_make_a_payment')),
  route(
    'SeeAllTopupsAndServicesScreen',
    () => SeeAllTopupsAndServicesScreen,
    'home_screen_see_all',
  ),
  route('Inbox', () => InboxScreen, 'payment_notifications'),
  laterStep({
    name: 'SecondarySection',
    getComponent: () => SecondarySection,
    options: properties => maybeGetHeaderWithName(undefined, properties),
  }),
  {name: 'SearchV2', getComponent: () => SearchScreenV2, options: maybeGetHeaderWithName()},
];
