import type {Product, SearchHit} from '#/api/types/home';
import {PriceFormatter} from '#/localisation/money';

export function toProductModel(hit: SearchHit): Product {
  const {badgeTypes, icon, name, price, productGroupUuid, productUrl, tags} = hit;
  const isMarketplace = hit.type === 'Marketplace';
  const formattedPrice = price ? PriceFormatter.format(price) : '';
  return {
    uuid: productGroupUuid,
    title: name,
    subtitle: isMarketplace ? formattedPrice : (tags ?? []).join(', '),
    icon,
    url: productUrl,
    description: name,
    isMarketplace,
    ...(isMarketplace && {
      priceProperties: {
        price: price ?? 0,
        formattedPrice,
        isZeroApr: badgeTypes?.includes('MARKETPLACE_ZERO_APR') ?? false,
      },
    }),
  };
}
