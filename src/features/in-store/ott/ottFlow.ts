import {CommonActions, StackActions} from '@react-navigation/native';
import {navigationRef, type RouteParams} from '#/core/navigation';

type FlowParams = RouteParams['OTTFlow'];

const getOpenRoutes = () => {
  const {key = '', routes = []} = (navigationRef.isReady() && navigationRef.getRootState()) || {};
  return {navigator: key, routes};
};

/** Whether the current screen is a step of the purchase. */
export const isFlowInFront = (): boolean => getOpenRoutes().routes.at(-1)?.name === 'OTTFlow';

type PurchaseRoute = 'IntegrationWebview' | 'OTTFlow';

/** Opens the purchase flow. `params.screen` is the name of the first screen. */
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

/**
 * Removes the purchase's earlier steps from the navigation history, so that the user can't go back and change
 * a signed loan.
 */
export function forgetEarlierSteps() {
  const flow = getOpenRoutes().routes.find(({name}) => name === 'OTTFlow')?.state;
  if (flow?.stale === false) {
    const onlyThisStep = {...flow, index: 0, routes: flow.routes.slice(-1)};
    navigationRef.dispatch({...CommonActions.reset(onlyThisStep), target: flow.key});
  }
}

/** Closes a screen and all screens above it. Does nothing if the screen isn't open. */
export function closeRoute(routeName: PurchaseRoute) {
  const {navigator: target, routes} = getOpenRoutes();
  const place = routes.findIndex(({name}) => name === routeName);
  if (place > 0) {
    navigationRef.dispatch({...StackActions.pop(routes.length - place), target});
  }
}
