import '#/platform/gestures';
import '#/platform/lists';
import '#/platform/pressWithSpace';
import {registerRootComponent} from 'expo';
import {createElement} from 'react';
import {launchScreen} from '#/platform/launchScreen';
import {appStarted} from '#/session/auth/actions';
import {App} from './App';
import {store} from './store';

launchScreen.keep().catch(error => console.warn('The launch screen may hide early', error));

let isStarted = false;

/** Android also runs this file for each push message, without rendering anything. */
function Root() {
  if (!isStarted) {
    isStarted = true;
    store.dispatch(appStarted());
  }
  return createElement(App);
}
registerRootComponent(Root);
