import {screen} from '@testing-library/react';
import {backEnd} from '#/testing/backEnd';
import {renderRoutes} from '#/testing/renderRoutes';
import {createSignedInStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {contactRoutes} from './routes';

beforeEach(() => {
  jest.useFakeTimers();
  backEnd.open();
});
afterEach(() => jest.useRealTimers());

test('if the rewards cannot be loaded, the user can still share their link', async () => {
  backEnd.responses['sandbox/address-book'] = {body: []};
  backEnd.responses['user/referrals/info/v2'] = {status: 500, body: {}};
  backEnd.responses['referrals/get-referral-link-info'] = {
    body: {link: 'https://example.com/eva', referralsInfo: {cardCtaLabel: 'Share link'}},
  };
  renderRoutes(createSignedInStore(), contactRoutes, 'ReferralsV2');
  await wait(100);
  screen.getByRole('button', {name: 'Share link'});
  screen.getByRole('button', {name: 'Try again'});
});
