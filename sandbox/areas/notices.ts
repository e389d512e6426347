import {fillPage} from '../fillPage';
import {get, put} from '../operation';
import {payloadOf} from './session';

/** A link that opens the marketplace in the app. */
const MARKETPLACE_LINK = 'https://links.tavu.example/?marketplaceCategoryId=1';

export const operations = [
  get(
    'notices/free-delivery',
    ({translate}) => fillPage('notices/page.html', translate, {link: MARKETPLACE_LINK}),
    'NONE',
  ),

  put('v2/app/notification/:uuid/dismiss', ({user}) => {
    payloadOf(user).inAppNotification = null;
  }),
];
