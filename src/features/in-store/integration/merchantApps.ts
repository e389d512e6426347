import type {StoreListing} from '#/platform/openInApp';

// The keys of both maps are merchants' names in lower case, without spaces.

const androidAppNames = new Map([
  ['rappi', 'com.grability.rappi'],
  ['uber', 'com.ubercab'],
  ['didi', 'com.didiglobal.passenger'],
  ['ubereats', 'com.ubercab.eats'],
  ['aliexpress', 'com.alibaba.aliexpresshd'],
  ['amazon', 'com.amazon.mShop.android.shopping'],
  ['shein', 'com.zzkko'],
  ['walmart', 'com.walmart.android'],
  ['shopee', 'com.shopee.ph'],
  ['didifood', 'com.xiaojukeji.didi.global.customer'],
  ['justo', 'mx.justo.android'],
  ['ecobici', 'com.lyft.android.mexicocityapp'],
]);

const appStoreId = new Map([
  ['rappi', 984044296],
  ['uber', 368677368],
  ['didi', 1362398401],
  ['ubereats', 1058959277],
  ['aliexpress', 436672029],
  ['amazon', 297606951],
  ['shein', 878577184],
  ['walmart', 338137227],
  ['shopee', 961557205],
  ['didifood', 1434256853],
  ['justo', 1491969468],
  ['ecobici', 1608397837],
]);

/** Finds a merchant's app in the app stores. Returns undefined if the maps above don't list it. */
export function findMerchantApp(merchantName: string): StoreListing | undefined {
  const key = merchantName.toLowerCase().replace(/\s/g, '');
  const androidPackage = androidAppNames.get(key);
  const storeId = appStoreId.get(key);
  return androidPackage && storeId ? {androidPackage, appStoreId: storeId} : undefined;
}
