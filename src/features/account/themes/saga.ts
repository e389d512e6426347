import {call, select, takeEvery} from '#/core/effects';
import type {RootState} from '#/core/state';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {changeIcon, getIcon} from '#/platform/launcherIcon';
import {gotBootstrapResponse, updateCurrentAppTheme} from '#/session/bootstrap/actions';

const getIconNames = ({bootstrap}: RootState) => bootstrap.payload?.appTheme?.iconNames;

function* showThemeOnLauncher() {
  const names = yield* select(getIconNames);
  const name = devicePlatformIs('android') ? names?.android : names?.ios;
  if (name && name !== getIcon()) {
    yield* call(changeIcon, name);
  }
}

/** The launcher's icon goes with the colours of the app. */
export function* launcherIconSaga() {
  yield* takeEvery(updateCurrentAppTheme, showThemeOnLauncher);
  // Android's start screen puts the default icon back. iOS keeps the icon, and announces each change.
  if (devicePlatformIs('android')) {
    yield* takeEvery(gotBootstrapResponse, showThemeOnLauncher);
  }
}
