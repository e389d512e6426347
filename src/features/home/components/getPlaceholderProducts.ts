/** An empty product or category that is shown until the real one has loaded. */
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
