import type {ReferralContactRecord} from '#/api/types/referrals';
import {navigationRef} from '#/core/navigation';
import {setContacts} from '#/features/referrals/actions';
import {attribution} from '#/platform/attribution';
import {settings} from '#/platform/settings';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {readAlert} from '#/testing/alert';
import {createStore} from '#/testing/store';
import {startServerAction} from './startServerAction';

const store = createStore();

const appLinkAddress = settings.linkAddress;
const openLink = jest.spyOn(attribution, 'openLink').mockResolvedValue();
const openPage = jest.spyOn(window, 'open').mockReturnValue({} as Window);

beforeEach(() => jest.clearAllMocks());

test.each([
  ['   ', null, null],
  [null, null, null],
  [` ${appLinkAddress}a b `, `${appLinkAddress}a b`, null],
  [`https://a.example/?to=${appLinkAddress}x`, null, `https://a.example/?to=${appLinkAddress}x`],
  ['https://a.example/años 1%20%25', null, 'https://a.example/a%C3%B1os%201%20%25'],
])(
  'the address %j opens in the app if it is a Tavu link, and in the browser otherwise',
  (payload, link, page) => {
    startServerAction({action: {type: 'OPEN_URL', payload}});
    expect(openLink.mock.calls).toEqual(link ? [[link]] : []);
    expect(openPage.mock.calls.map(([address]) => address)).toEqual(page ? [page] : []);
  },
);

test('the screen that requests access to the contacts is skipped once they have been read', () => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation();
  store.dispatch(gotBootstrapResponse({userProfile: {hasReferralsV2: true}}));
  startServerAction({action: {type: 'GO_TO_REFERRALS'}});
  store.dispatch(setContacts({contacts: [{phoneNumber: '5512345678'} as ReferralContactRecord]}));
  startServerAction({action: {type: 'GO_TO_REFERRALS'}});
  expect(navigate.mock.calls.map(([name]) => name)).toEqual(['ContactPermissions', 'ReferralsV2']);
});

test('an unknown type of action shows an alert', () => {
  const action = {type: 'open_url', payload: 'https://a.example/'};
  startServerAction({action});
  expect(readAlert()).toMatch('not handled');
  expect(openPage).not.toHaveBeenCalled();
});
