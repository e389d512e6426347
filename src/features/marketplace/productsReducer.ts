import {createReducer} from '@reduxjs/toolkit';
import type {CommerceCategory} from '#/api/types/commerce';
import type {Product} from '#/api/types/home';
import type {MarketplaceProduct} from '#/api/types/marketplace';
import {setField, setFieldTo} from '#/core/setField';
import * as actions from './productsActions';

type MarketPlaceProductCategory = Pick<CommerceCategory, 'handle' | 'name' | 'id' | 'rank'>;

interface MarketPlaceProductsState {
  isLoading: boolean;
  /** Why the last requested page of products couldn't be fetched. */
  error: string | null;
  products: Product[];
  productCategories?: MarketPlaceProductCategory[];
}

declare module '#/core/state' {
  interface RootState {
    marketPlaceProducts: MarketPlaceProductsState;
  }
}

const initialState: MarketPlaceProductsState = {isLoading: false, error: null, products: []};

/** Converts a marketplace product to `Product`, the type that merchants and bills have too. */
const toProductModel = (product: MarketplaceProduct): Product => ({
  uuid: product.productGroupUuid,
  title: product.name,
  subtitle: '',
  icon: product.icon,
  url: product.productUrl,
  description: product.name,
  isMarketplace: true,
  priceProperties: {
    price: product.price,
    isZeroApr: product.badgeTypes?.includes('MARKETPLACE_ZERO_APR') ?? false,
    discounts: product.discounts,
  },
});

const toCategoryModel = ({handle, name, id, rank}: CommerceCategory) => ({handle, name, id, rank});

export const marketPlaceProductsReducer = createReducer(initialState, builder => {
  builder
    .addCase(actions.getProducts, setFieldTo('error', null))
    .addCase(actions.setProducts, (state, {payload}) => {
      state.products = payload.result.map(toProductModel);
    })
    .addCase(actions.appendProducts, (state, {payload}) => {
      state.products.push(...payload.result.map(toProductModel));
    })
    .addCase(actions.resetProducts, setFieldTo('products', []))
    .addCase(actions.setProductsError, setField('error'))
    .addCase(actions.setIsMarketplaceHomescreenLoading, setField('isLoading'))
    .addCase(actions.setProductCategories, (state, {payload}) => {
      state.productCategories = payload.map(toCategoryModel);
    });
});
