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

/** Makes the launcher's icon match the app's colours. */
export function* launcherIconSaga() {
  yield* takeEvery(updateCurrentAppTheme, showThemeOnLauncher);
  // Android's splash screen brings back the default icon. iOS keeps it, and announces each change.
  if (devicePlatformIs('android')) {
    yield* takeEvery(gotBootstrapResponse, showThemeOnLauncher);
  }
}
