import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {translate} from '#/localisation/i18n';

declare module '#/core/navigation' {
  interface RouteParams {
    InStoreEducation: undefined;
  }
}

export const inStoreRoutes: Route[] = [
  {
    name: 'InStoreEducation',
    getComponent: () => require('./screens/InStoreEducationScreen').InStoreEducationScreen,
    options: () => maybeGetHeaderWithName(translate('in_store_education')),
  },
];
