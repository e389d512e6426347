import {call, select, takeLeading} from '#/core/effects';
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
  // iOS announces each change, so a second must not begin before the first is over.
  yield* takeLeading([updateCurrentAppTheme, gotBootstrapResponse], showThemeOnLauncher);
}
