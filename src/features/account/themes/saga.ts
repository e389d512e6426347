import {call, select, takeLeading} from '#/core/effects';
import type {RootState} from '#/core/state';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {changeIcon, getIcon} from '#/platform/launcherIcon';
import {gotBootstrapResponse, updateCurrentAppTheme} from '#/session/bootstrap/actions';

const getIconNames = ({bootstrap}: RootState) => bootstrap.payload?.appTheme?.iconNames;

function* updateLauncherIcon() {
  const names = yield* select(getIconNames);
  const name = devicePlatformIs('android') ? names?.android : names?.ios;
  if (name && name !== getIcon()) {
    yield* call(changeIcon, name);
  }
}

/** Changes the launcher icon to that of the user's theme. */
export function* launcherIconSaga() {
  // iOS shows an alert for each change of the icon, so only one change may run at a time.
  yield* takeLeading([updateCurrentAppTheme, gotBootstrapResponse], updateLauncherIcon);
}
