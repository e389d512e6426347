import type {Product} from '../../src/api/types/home';
import {withPaidNumbers} from '../bills/bills';
import {adaptSections, mapProducts} from '../home/credit';
import {drawPicture} from '../home/pictures';
import {
  allProducts,
  describeStructure,
  inStoreSections,
  inStoreSectionsForIPhone,
  onlineSections,
} from '../home/sections';
import {webShops} from '../home/shops';
import {toBitmap} from '../home/toBitmap';
import {accountOf} from '../ledger/ledger';
import {CACHE_FOR_A_DAY, type Call, Document, get, post, refuse} from '../operation';
import {perUser, type User} from '../users';

const MAX_VISITS = 8;

/** Whether the user's made-up history includes a paid bill. */
const hasPaidBills = (user: User) =>
  accountOf(user).loans.some(({title}) => title === 'Luz Serrana');

/** The products that the user has opened, the latest first. */
const visitsOf = perUser<{products: Product[]}>(user => ({
  products: hasPaidBills(user) ? webShops.slice(3, 6) : [],
}));

const onlineSectionsOf = (user: User) =>
  adaptSections(user, onlineSections(visitsOf(user).products, hasPaidBills(user))).map(section =>
    mapProducts(section, product => withPaidNumbers(user, product)),
  );

const inStoreSectionsOf = ({isIPhone, user}: Call) =>
  adaptSections(user, isIPhone ? inStoreSectionsForIPhone : inStoreSections);

async function sendPicture({ids, translate}: Call) {
  const svg =
    drawPicture(ids.kind, ids.motif, ids.palette, translate(ids.text ?? '')) ?? refuse(404);
  // Pictures of the kind "page" are sent as SVG, all others as PNG.
  return ids.kind === 'page'
    ? new Document('.svg', svg, CACHE_FOR_A_DAY)
    : new Document('.png', await toBitmap(svg), CACHE_FOR_A_DAY);
}

export const operations = [
  get('v2/app/home/sections/structure', ({user}) => ({
    sectionsStructure: describeStructure(onlineSectionsOf(user)),
  })),

  get('v2/app/home/offline/sections/structure', call => ({
    sectionsStructure: describeStructure(inStoreSectionsOf(call)),
  })),

  get('v2/app/home/section/:number', call => {
    const sections = [...onlineSectionsOf(call.user), ...inStoreSectionsOf(call)];
    const {number, ...section} =
      sections.find(({number}) => number === call.ids.number) ??
      refuse(404, {message: 'Esa sección ya no está.'});
    return section;
  }),

  post('v2/app/:product/recently-visited', ({ids, user}) => {
    const product = allProducts.get(ids.product ?? '');
    if (product) {
      const visits = visitsOf(user);
      const others = visits.products.filter(({uuid}) => uuid !== product.uuid);
      visits.products = [product, ...others].slice(0, MAX_VISITS);
    }
  }),

  get('pictures/:kind/:motif/:palette', sendPicture, 'NONE'),
  get('pictures/:kind/:motif/:palette/:text', sendPicture, 'NONE'),
];
