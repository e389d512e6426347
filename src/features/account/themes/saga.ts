import {updateAppTheme} from '#/api/account';
import {executeWhileMarked, requireAnswer, requireMembers} from '#/api/requests';
import {bootstrap} from '#/api/session';
import {all, call, put, select, takeEvery, takeLeading} from '#/core/effects';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {followDoubts, type Kind} from '#/credit/under-way/undertake';
import {translate} from '#/localisation/i18n';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {changeIcon, getIcon} from '#/platform/launcherIcon';
import {gotBootstrapResponse, updateCurrentAppTheme} from '#/session/bootstrap/actions';
import {duringSession} from '#/session/duringSession';
import * as actions from '../actions';
import {makeChange} from '../makeChange';

const themes: Kind = {
  name: 'theme',
  *find({id}) {
    const {appTheme} = yield* requireAnswer(bootstrap);
    if (appTheme?.uuid !== id) {
      return undefined;
    }
    yield* put(updateCurrentAppTheme(appTheme));
    return true;
  },
  open: () => navigate({routeName: 'CustomizeApp'}),
  openText: 'customize_app',
};

const getThemes = ({account}: RootState) => account.details?.appThemes;

function* changeTheme({payload: uuid}: ReturnType<typeof actions.updateAppTheme>) {
  const change = function* () {
    const theme = (yield* select(getThemes))?.find(offered => offered.uuid === uuid);
    const request = {id: uuid, title: translate('account_theme'), amount: theme?.title};
    const {answer} = yield* makeChange(themes, ['bootstrap'], request, function* () {
      return requireMembers(yield* requireAnswer(updateAppTheme, uuid), 'theme');
    });
    if (answer) {
      yield* put(updateCurrentAppTheme(answer.theme));
    }
  };
  yield* executeWhileMarked(actions.updateLoadingRequest, () => duringSession(change));
}

const getIconNames = ({bootstrap}: RootState) => bootstrap.payload?.appTheme?.iconNames;

function* showThemeOnLauncher() {
  const names = yield* select(getIconNames);
  const name = devicePlatformIs('android') ? names?.android : names?.ios;
  if (name && name !== getIcon()) {
    yield* call(changeIcon, name);
  }
}

/** The app's colours, and the launcher's icon that matches them. */
export function* themeSaga() {
  yield* all([
    takeLeading(actions.updateAppTheme, changeTheme),
    followDoubts(themes),
    takeEvery(updateCurrentAppTheme, showThemeOnLauncher),
  ]);
  // Android's splash screen brings back the default icon. iOS keeps it, and announces each change.
  if (devicePlatformIs('android')) {
    yield* takeEvery(gotBootstrapResponse, showThemeOnLauncher);
  }
}
