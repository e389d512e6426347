import type {Product, SearchHit, SearchRequest, SearchType} from '../../src/api/types/home';
import {withPaidNumbers} from '../bills/bills';
import {topUps} from '../home/billers';
import {adaptProduct, hasCredit} from '../home/credit';
import {hasWords} from '../home/hasWords';
import {allProducts} from '../home/sections';
import {webShops} from '../home/shops';
import {discountedPriceOf, findMarketItem, findMarketItems} from '../market/catalogue';
import {get, post, refuse} from '../operation';
import type {User} from '../users';

function searchTypeOf({isMarketplace, ott}: Product): SearchType {
  if (isMarketplace) {
    return 'MARKETPLACE';
  }
  return ott ? 'MERCHANT' : 'BILLER';
}

const hitTypeBySearchType: Record<string, string> = {
  MARKETPLACE: 'Marketplace',
  MERCHANT: 'Merchant',
};

/** The price that the product's page shows, in pesos. */
function priceOf({uuid, priceProperties}: Product) {
  const item = findMarketItem(uuid);
  return item ? discountedPriceOf(item) / 100 : priceProperties?.price;
}

const describeHit = (product: Product): SearchHit => ({
  type: hitTypeBySearchType[searchTypeOf(product)] ?? 'Biller',
  name: product.title,
  productGroupUuid: product.uuid,
  icon: product.icon,
  productUrl: product.url,
  price: priceOf(product),
  tags: product.subtitle ? [product.subtitle] : [],
  badgeTypes: product.priceProperties?.isZeroApr ? ['MARKETPLACE_ZERO_APR'] : [],
});

const sortByTitle = (products: Product[]) =>
  [...products].sort((a, b) => a.title.localeCompare(b.title, 'es'));

function search(user: User, {searchString, searchTypes, queryParams}: SearchRequest): Product[] {
  // With these query parameters, the app requests a list of all billers.
  if (queryParams === 'result_type') {
    return sortByTitle(
      [...allProducts.values()].filter(product => searchTypeOf(product) === 'BILLER'),
    );
  }
  if (!searchString.trim()) {
    return hasCredit(user) ? webShops : topUps;
  }
  return [...allProducts.values()].filter(product => {
    const isWanted = searchTypes.includes('ALL') || searchTypes.includes(searchTypeOf(product));
    return isWanted && hasWords(product, searchString);
  });
}

export const operations = [
  post('search', ({user, body}) => ({
    // Only searches on the marketplace's screens have a list of categories, which may be empty.
    result: body.categories
      ? findMarketItems(body)
      : search(user, body as unknown as SearchRequest).map(describeHit),
  })),

  get('v2/app/home/product/:uuid', ({ids, user}) => {
    const product =
      allProducts.get(ids.uuid ?? '') ?? refuse(404, {message: 'No encontramos lo que buscas.'});
    return withPaidNumbers(user, adaptProduct(user, product));
  }),
];
