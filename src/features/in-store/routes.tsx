import {maybeGetHeaderWithName, type Route} from '#/components/headers/screenOptions';
import {translate} from '#/localisation/i18n';
import {InStoreEducationScreen} from './screens/InStoreEducationScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    InStoreEducation: undefined;
  }
}

export const inStoreRoutes: Route[] = [
  {
    name: 'InStoreEducation',
    getComponent: () => InStoreEducationScreen,
    options: maybeGetHeaderWithName(translate('in_store_education')),
  },
];
