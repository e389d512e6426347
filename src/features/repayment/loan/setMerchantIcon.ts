import {settings} from '#/platform/settings';

const logos = new Map([
  ['mercado libre', 'merchant-products/Mercado+Libre-Logo.png'],
  ['liverpool', 'merchant-products/Liverpool-Logo.png'],
  ['amazon', 'biller-products/AmazonMX-Logo.png'],
  ['walmart', 'merchant-products/Walmart-Logo.png'],
]);

/** Returns the URL of the logo of the company that ships an order, if there is one. */
export function setMerchantIcon(name?: string | null): string | undefined {
  const logo = logos.get(name?.toLowerCase() ?? '');
  return logo && `${settings.staticImageAddress}static/${logo}`;
}
