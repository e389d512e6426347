import type {Motif} from '../home/motifs';
import {type MarketItem, marketItems} from './catalogue';

export interface Variant {
  id: string;
  name: string;
  /** Whether the variant is sold out. The product's page shows it nevertheless. */
  isSoldOut?: boolean;
}

const sizes: Partial<Record<Motif, string[]>> = {
  playera: ['Chica', 'Mediana', 'Grande'],
  tenis: ['24 cm', '25 cm', '26 cm', '27 cm'],
  laptop: ['8 GB', '16 GB'],
  audifonos: ['Negro', 'Blanco'],
  celular: ['Negro', 'Azul'],
  trompo: ['Madera', 'Edición de aniversario'],
};

const SOLD_OUT = 'Edición de aniversario';

/** The name of the variant if an item has only one. */
const ONLY_VARIANT = 'Única';

/** The sizes, colours or editions of an item. */
export function variantsOf({product, handle}: MarketItem): Variant[] {
  const motif = product.icon?.imageUrl.split('/').at(-2) as Motif;
  return (sizes[motif] ?? [ONLY_VARIANT]).map((name, index) => ({
    id: `variant_${handle}_${index + 1}`,
    name,
    isSoldOut: name === SOLD_OUT,
  }));
}

/** The full name of a variant, such as "Tenis Vereda, 25 cm". */
export const nameVariant = (
  {product}: MarketItem,
  {name}: Variant,
  translate: (text: string) => string,
): string => [product.title, ...(name === ONLY_VARIANT ? [] : [name])].map(translate).join(', ');

export function findVariant(id: unknown) {
  for (const item of marketItems) {
    const variant = variantsOf(item).find(other => other.id === id);
    if (variant) {
      return {item, variant};
    }
  }
}
