import {waitFor} from '@testing-library/react';
import * as launcherIcon from '#/platform/launcherIcon';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {backEnd} from '#/testing/backEnd';
import {createSignedInStore} from '#/testing/store';
import {loadingAppTheme} from '#/theme/theme';
import {updateAppTheme} from '../actions';

const violet = {
  ...loadingAppTheme,
  uuid: 'violet',
  iconNames: {ios: 'TavuLauncherViolet', android: 'TavuLauncherViolet'},
};

test.each([
  ['the theme changes if the back end accepts the new one', {body: {theme: violet}}, violet, 1],
  [
    'the theme stays if the back end rejects the new one',
    {status: 400, body: {message: 'Hoy no'}},
    loadingAppTheme,
    0,
  ],
])('%s', async (_, response, appTheme, iconChanges) => {
  backEnd.open();
  backEnd.responses['v2/app/theme/update/v2'] = response;
  const changeIcon = jest.spyOn(launcherIcon, 'changeIcon').mockResolvedValue();
  changeIcon.mockClear();
  const store = createSignedInStore();
  store.dispatch(gotBootstrapResponse({appTheme: loadingAppTheme} as never));

  store.dispatch(updateAppTheme(violet.uuid));
  expect(store.getState().account.isLoading).toBe(true);
  await waitFor(() => expect(store.getState().account.isLoading).toBe(false));
  expect(store.getState().bootstrap.payload?.appTheme).toEqual(appTheme);
  expect(changeIcon).toHaveBeenCalledTimes(iconChanges);
});

test("on a new phone, the launcher icon changes to the icon of the user's theme", () => {
  const changeIcon = jest.spyOn(launcherIcon, 'changeIcon').mockResolvedValue();
  changeIcon.mockClear();
  createSignedInStore().dispatch(gotBootstrapResponse({appTheme: violet} as never));
  expect(changeIcon.mock.calls).toEqual([[violet.iconNames.ios]]);
});
