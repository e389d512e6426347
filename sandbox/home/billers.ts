/*
 * Builds the fixed lists of billers, top-ups and gift cards while the module loads. `biller` makes
 * the plain entry, `withOffers` adds children with fixed prices, and `category` turns a compact
 * table of names into entries that share a motif and the accepted inputs. The finished categories
 * are exported in two forms: `services`, flattened by `describeCategories`, and
 * `serviceCategories`, a nested list with complete products. Amounts are never stored as numbers;
 * two functions derive them again, one from the displayed price of an offer and one from the
 * digits of an account number.
 */
import type {BillerInput, Icon, Product} from '../../src/api/types/home';
import {describeCategories} from './categories';
import type {Motif} from './motifs';
import {logo, type Palette, picture} from './pictures';
import {uuidOf} from './uuidOf';

/**
 * Ten digits grouped as 2, 4 and 4. Top-ups and gift cards accept nothing else, while the Internet
 * category accepts it beside an account number.
 */
const phoneInput: BillerInput = {
  type: 'PHONE_NUMBER',
  mask: '99 9999 9999',
  keyboardType: 'NUMERIC',
};

/**
 * The default keyboard fits masks made of nines. Masks with an "X" have to pass 'ALPHANUMERIC'
 * themselves, as Casetas and Seguros do. Letters and spaces don't affect the bill, because
 * `owedFor` drops everything but digits before it takes the last three: "123 456 789 012" gives
 * 012, so 12 pesos or 1200 cents. An account without digits gives 0.
 */
const accountInput = (mask: string, keyboardType = 'NUMERIC'): BillerInput => ({
  type: 'ACCOUNT_NUMBER',
  mask,
  keyboardType,
});

/**
 * Luz accepts this or an account number. Gobierno accepts nothing else.
 */
const barcodeInput: BillerInput = {
  type: 'BAR_CODE',
  mask: '99999999999999999999?9999999999',
  keyboardType: 'NUMERIC',
};

/**
 * Makes the icon mandatory, so that code with a top-up or gift card can read it without a check.
 * The type is lost once the entry is in a category, whose products are of type `Product`.
 */
export interface Service extends Product {
  icon: Icon;
}

/**
 * The uuid depends on the title alone, so titles have to be unique across all categories. Two
 * billers with the same title would overwrite each other in the map of products that
 * `describeCategories` fills.
 */
const biller = (
  title: string,
  subtitle: string,
  icon: Icon,
  supportedInputs: BillerInput[],
): Service => ({uuid: uuidOf(title), title, subtitle, icon, supportedInputs});

/**
 * `pesos` is an input for `withOffers` and not a field of the resulting product, where the price
 * survives only as displayed text and as part of the text for the uuid.
 */
type Offer = Pick<Product, 'title' | 'description'> & {pesos: number};

/**
 * Returns a copy of the product with one child per offer. The uuid of a child comes from the
 * biller's title and the price, such as "Colibrí Móvil 50", so the prices within a biller have to
 * differ. Prices must be whole pesos: 50 becomes "$50.00", from which `priceOfOffer` cuts the
 * first character and reads 50 again, but 99.5 would become "$99.5.00", which is not a number. The
 * children accept the same inputs as their parent.
 */
const withOffers = (product: Service, offers: Offer[]): Service => ({
  ...product,
  children: offers.map(({pesos, ...offer}) => ({
    ...offer,
    uuid: uuidOf(`${product.title} ${pesos}`),
    supportedInputs: product.supportedInputs,
    selectableAmount: {display: {displayValue: `$${pesos}.00`}},
  })),
});

/** The price of a top-up or another product of a biller, in pesos. */
export const priceOfOffer = ({selectableAmount}: Product): number =>
  Number(selectableAmount?.display.displayValue.slice(1));

/**
 * The title is made from the amounts, so `dataPlan(50, 1, 7)` is called "1 GB por 7 días". The
 * description is the same for all plans and has to stay true for each of them.
 */
const dataPlan = (pesos: number, gigabytes: number, days: number): Offer => ({
  pesos,
  title: `${gigabytes} GB por ${days} días`,
  description:
    'Llamadas y mensajes sin límite en todo México. Tus redes sociales no gastan datos, y lo que no uses se suma a tu siguiente recarga.',
});

/**
 * Shared by all top-ups. That works because `withOffers` builds new children for each biller and
 * puts the biller's title into their uuids. Two plans with the same price would get the same uuid,
 * even if their gigabytes differ.
 */
const dataPlans = [
  dataPlan(50, 1, 7),
  dataPlan(100, 3, 15),
  dataPlan(200, 5, 30),
  dataPlan(500, 12, 60),
];

/**
 * The motif is the same for every phone company, so the palette and the initials are what tells
 * their logos apart.
 */
const topUp = (title: string, palette: Palette, initials: string) =>
  withOffers(
    biller(title, 'Recarga al instante', logo('celular', palette, initials), [phoneInput]),
    dataPlans,
  );

/**
 * Exported on their own and also listed as the category "Recargas", with the same objects in both
 * places.
 */
export const topUps = [
  topUp('Colibrí Móvil', 'menta', 'CM'),
  topUp('Nopal Cel', 'nopal', 'NC'),
  topUp('Voz del Sur', 'naranja', 'VS'),
  topUp('Alebrije Telecom', 'rosa', 'AT'),
  topUp('Onda Maya', 'cielo', 'OM'),
  topUp('Caracol Móvil', 'lila', 'CA'),
];

/**
 * Combines the logo with a picture of the same motif and palette as its background. The fields of
 * the logo stay as they are, including the `imageUrl` from which `describeCategories` derives the
 * uuid of an icon.
 */
const logoOnPicture = (motif: Motif, palette: Palette): Icon => ({
  ...logo(motif, palette),
  backgoundImageUrl: picture(motif, palette).imageUrl,
});

/**
 * The order of the parts matters: `uuid` has to follow the spread, or the one that `biller`
 * derived from the title alone would win. The children keep uuids made from the title and price,
 * such as "Axolote Games 100", without the prefix "regalo". Without `iconBadge`, the last spread
 * adds nothing, so such cards have no `priceProperties` key at all.
 */
const giftCard = (title: string, motif: Motif, palette: Palette, iconBadge?: string): Service => ({
  ...withOffers(
    biller(title, 'Tarjeta de regalo digital', logoOnPicture(motif, palette), [phoneInput]),
    [100, 200, 300, 600].map(pesos => ({pesos, title: 'Tarjeta de regalo'})),
  ),
  // Some brands also have a shop, which has the uuid for their name alone.
  uuid: uuidOf(`regalo ${title}`),
  // The app only shows `iconBadge` if `priceProperties` exists, even if that is null.
  ...(iconBadge && {priceProperties: null, iconBadge}),
});

/**
 * The titles must also differ from those of the top-ups, since the uuids of the children of both
 * are made from title and price without a prefix.
 */
export const giftCards = [
  giftCard('Pantalla Alebrije', 'pantalla', 'coral', '10% más'),
  giftCard('Axolote Games', 'control', 'lila'),
  giftCard('Música Cenzontle', 'audifonos', 'menta', 'Nueva'),
  giftCard('Viajes Golondrina', 'avion', 'azul'),
  giftCard('Café Tres Volcanes', 'taza', 'naranja'),
];

/**
 * Makes a category whose billers have the same motif, palette and inputs and differ in title,
 * subtitle and initials. The keys of `billers` are the titles, which rules out duplicates within a
 * category. Their order is the order of the products, except that a key that is a whole number,
 * such as "7", would move to the front.
 */
function category(
  name: string,
  motif: Motif,
  palette: Palette,
  inputs: BillerInput[],
  billers: Record<string, [subtitle: string, initials: string]>,
) {
  // The icon of the category has a background and no initials. The billers get a plain logo with
  // initials, so "Luz Serrana" is drawn with the motif "rayo" and "LS".
  return {
    name,
    icon: logoOnPicture(motif, palette),
    products: Object.entries(billers).map(([title, [subtitle, initials]]) =>
      biller(title, subtitle, logo(motif, palette, initials), inputs),
    ),
  };
}

/**
 * The order here is the order in the response. "Recargas" and "Regalos" are written out because
 * their products already exist with offers, whereas `category` would make new products without
 * children. The names have to be unique, also among `otherCategories`, because the uuids of the
 * categories are derived from them.
 */
const topLevelCategories = [
  category('Luz', 'rayo', 'sol', [barcodeInput, accountInput('999 999 999 999')], {
    'Luz Serrana': ['Recibo bimestral', 'LS'],
    'Energía Quetzal': ['Recibo mensual', 'EQ'],
    'Corriente del Istmo': ['Recibo bimestral', 'CI'],
  }),
  category('Agua', 'gota', 'cielo', [accountInput('99999999?99')], {
    'Aguas de Anáhuac': ['Ciudad de México', 'AA'],
    'Agua Clara del Norte': ['Monterrey y zona', 'AN'],
    'Manantial Tapatío': ['Guadalajara y zona', 'MT'],
  }),
  category('Gas', 'flama', 'naranja', [accountInput('9999999999')], {
    'Gas Colibrí': ['Gas natural', 'GC'],
    'Gas Tepozán': ['Tanque estacionario', 'GT'],
  }),
  category('Internet', 'antena', 'azul', [phoneInput, accountInput('99999999')], {
    'Red Papalote': ['Internet y telefonía', 'RP'],
    'Fibra Jaguar': ['Internet de fibra óptica', 'FJ'],
    'Cable Cenzontle': ['Internet y televisión', 'CC'],
  }),
  category('Televisión', 'pantalla', 'lila', [accountInput('999999999999')], {
    'Tele Copal': ['Televisión satelital', 'TC'],
    'Canal Ahuehuete': ['Televisión por cable', 'CH'],
  }),
  {name: 'Recargas', icon: logo('celular', 'menta'), products: topUps},
  {name: 'Regalos', icon: logo('regalo', 'coral'), products: giftCards},
  category('Casetas', 'coche', 'tinta', [accountInput('XXXX99999999', 'ALPHANUMERIC')], {
    'Pase Correcaminos': ['Saldo para autopistas', 'PC'],
    'Vía Ligera': ['Saldo para autopistas', 'VL'],
  }),
  category('Seguros', 'corazon', 'rosa', [accountInput('XX-999999', 'ALPHANUMERIC')], {
    'Seguros Encino': ['Auto y hogar', 'SE'],
    'Vida Jacaranda': ['Vida y salud', 'VJ'],
  }),
];

/**
 * These are reached through the menu "Más" instead of having an entry of their own at the top
 * level. Their products are stored in the same map as the others, so the rule of unique titles
 * covers them too.
 */
const otherCategories = [
  category('Escuelas', 'birrete', 'azul', [accountInput('99999999')], {
    'Colegio Los Fresnos': ['Colegiatura mensual', 'CF'],
    'Universidad del Valle Azul': ['Colegiatura y trámites', 'VA'],
  }),
  category('Gobierno', 'casa', 'nopal', [barcodeInput], {
    'Predial Ciudad Esmeralda': ['Pago anual o bimestral', 'PE'],
    'Tenencia Estatal': ['Pago anual', 'TE'],
  }),
];

/** The billers by category. */
export const services = describeCategories(topLevelCategories, {
  name: 'Más',
  icon: logo('tienda', 'nopal'),
  categories: otherCategories,
});

/**
 * The nested form, in which products still contain their icons. In `services` they are replaced by
 * references. A category has to be in one of the two lists to appear in both exports.
 */
export const serviceCategories = [...topLevelCategories, ...otherCategories];

/** The amount owed on an account, in cents. The account number ends with the amount in pesos. */
export const owedFor = (accountId: string): number =>
  Number(accountId.replace(/\D/g, '').slice(-3)) * 100;
