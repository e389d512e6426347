/** Stands in for an item that is still loading. */
export interface PlaceholderProduct {
  uuid: string;
  title: '';
  priceProperties: null;
  isPlaceHolder: true;
}

export const getPlaceholderProducts = (count: number): PlaceholderProduct[] =>
  Array.from({length: count}, (_, index) => ({
    uuid: String(index),
    title: '',
    priceProperties: null,
    isPlaceHolder: true,
  }));
