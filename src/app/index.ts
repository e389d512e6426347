import '#/platform/gestures';
import '#/platform/lists';
import '#/platform/pressWithSpace';
import {registerRootComponent} from 'expo';
import {launchScreen} from '#/platform/launchScreen';
import {appStarted} from '#/session/auth/actions';
import {App} from './App';
import {store} from './store';

launchScreen.keep().catch(error => console.warn('The launch screen may hide early', error));
store.dispatch(appStarted());
registerRootComponent(App);
