import {StackActions} from '@react-navigation/native';
import {navigationRef, type RouteParams} from '#/core/navigation';

type FlowParams = RouteParams['OTTFlow'];

const getOpenRoutes = () => {
  const {key = '', routes = []} = (navigationRef.isReady() && navigationRef.getRootState()) || {};
  return {navigator: key, routes};
};

type PurchaseRoute = 'IntegrationWebview' | 'OTTFlow';

/** Opens the screens of a purchase, at the one that the parameters name. */
export function openOttFlow(params: FlowParams) {
  if (navigationRef.isReady()) {
    navigationRef.navigate('OTTFlow', params, {pop: true});
  }
}

/** Replaces the open purchase flow with a new one. */
export function replaceOttFlow(params: FlowParams) {
  const {navigator: target, routes} = getOpenRoutes();
  const source = routes.find(({name}) => name === 'OTTFlow')?.key;
  if (source) {
    navigationRef.dispatch({...StackActions.replace('OTTFlow', params), source, target});
  }
}

/** Closes a route and whatever lies above it, if it is open. */
export function closeRoute(routeName: PurchaseRoute) {
  const {navigator: target, routes} = getOpenRoutes();
  const place = routes.findIndex(({name}) => name === routeName);
  if (place > 0) {
    navigationRef.dispatch({...StackActions.pop(routes.length - place), target});
  }
}
