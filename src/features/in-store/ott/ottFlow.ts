import {CommonActions, StackActions} from '@react-navigation/native';
import {navigationRef, type RouteParams} from '#/core/navigation';

type FlowParams = RouteParams['OTTFlow'];

const getOpenRoutes = () => {
  const {key = '', routes = []} = (navigationRef.isReady() && navigationRef.getRootState()) || {};
  return {navigator: key, routes};
};

/** Whether the person is at one of the purchase's steps, and not under or beside them. */
export const isFlowInFront = (): boolean => getOpenRoutes().routes.at(-1)?.name === 'OTTFlow';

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

/** What is signed can't be chosen anew: from here on, the way back leads out of the purchase. */
export function forgetEarlierSteps() {
  const flow = getOpenRoutes().routes.find(({name}) => name === 'OTTFlow')?.state;
  if (flow?.stale === false) {
    const onlyThisStep = {...flow, index: 0, routes: flow.routes.slice(-1)};
    navigationRef.dispatch({...CommonActions.reset(onlyThisStep), target: flow.key});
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
