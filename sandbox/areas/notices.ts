import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {fillIn} from '../fillIn';
import {Document, get, put} from '../operation';
import {payloadOf} from './session';

const page = readFileSync(join(__dirname, '..', 'notices', 'page.html'), 'utf8');

/** Leads to the marketplace. */
const LINK = 'https://links.tavu.example/?marketplaceCategoryId=1';

export const operations = [
  get('notices/free-delivery', () => new Document('.html', fillIn(page, {link: LINK})), 'NONE'),

  put('v2/app/notification/:uuid/dismiss', ({person}) => {
    payloadOf(person).inAppNotification = null;
  }),
];
