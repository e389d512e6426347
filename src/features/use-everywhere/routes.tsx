import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {laterStep} from '#/components/screens/laterStep';
import {translate} from '#/localisation/i18n';
import type {UseEverywhereCardType} from './actions';
import {StandaloneCreateUseEverywhereCardScreen} from './creation/StandaloneCreateUseEverywhereCardScreen';
import {UseEverywhereContractScreen} from './creation/UseEverywhereContractScreen';
import {financingRoutes} from './financing/routes';
import {physicalCardRoutes} from './physical-card/routes';
import {cardSettingsRoutes} from './settings/routes';
import {UseEverywhereDetailsScreen} from './statements/UseEverywhereDetailsScreen';
import {UseEverywhereStatementDetailsScreen} from './statements/UseEverywhereStatementDetailsScreen';
import {UseEverywhereStatements} from './statements/UseEverywhereStatements';
import {UseEverywhereTransactionDetailsScreen} from './transactions/UseEverywhereTransactionDetailsScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    /** The tab with the user's cards. All other routes open above the tabs. */
    UseEverywhere: undefined;
    CreateUseEverywhereAccountScreen: undefined;
    UseEverywhereContract: {cardType: UseEverywhereCardType};
    UseEverywhereStatements: undefined;
    UseEverywhereStatementDetails: {title: string};
    UseEverywhereStatementDetailsV2: {title: string};
    UseEverywhereTransactionDetails: undefined;
  }
}

export const useEverywhereRoutes: Route[] = [
  {
    name: 'CreateUseEverywhereAccountScreen',
    getComponent: () => StandaloneCreateUseEverywhereCardScreen,
    options: maybeGetHeaderWithName(translate('order_card')),
  },
  laterStep({
    name: 'UseEverywhereContract',
    getComponent: () => UseEverywhereContractScreen,
    options: maybeGetHeaderWithName(translate('use_everywhere_contract_header')),
  }),
  {
    name: 'UseEverywhereStatements',
    getComponent: () => UseEverywhereStatements,
    options: maybeGetHeaderWithName(translate('use_everywhere_statements_header')),
  },
  {
    name: 'UseEverywhereStatementDetails',
    getComponent: () => UseEverywhereStatementDetailsScreen,
    options: properties => maybeGetHeaderWithName(undefined, properties),
  },
  {
    name: 'UseEverywhereStatementDetailsV2',
    getComponent: () => UseEverywhereDetailsScreen,
    options: properties => maybeGetHeaderWithName(undefined, properties),
  },
  {
    name: 'UseEverywhereTransactionDetails',
    getComponent: () => UseEverywhereTransactionDetailsScreen,
    options: maybeGetHeaderWithName(translate('use_everywhere_transaction_details_header')),
  },
  ...financingRoutes,
  ...physicalCardRoutes,
  ...cardSettingsRoutes,
];
