/** The English translations of the sandbox's texts. Names aren't translated. */
const commonTexts = {
  'Ese código no es correcto. Revísalo e inténtalo de nuevo.':
    'Wrong code. Check it and try again.',
  'Ese no es tu NIP. Inténtalo de nuevo.': 'Wrong PIN. Try again.',
  'Tu sesión terminó. Vuelve a entrar.': 'Your session has ended. Log in again.',
  'No encontramos lo que buscas.': "We can't find what you are looking for.",

  'Paga {}': 'Pay {}',
  'Paga {} a más tardar el': 'Pay {} by',
  'Debes {} desde el': '{} was due on',
  'Tu crédito también vale en tiendas': 'Your credit is good in shops too',
  'Las que tienes cerca están en “En tienda”.': 'Find those near you under “In-store”.',

  'Ya casi está tu crédito': 'Your credit is almost ready',
  'Solo nos falta tu ubicación para aprobarlo.': 'To approve it we only need your location.',
  'Estás en la lista de espera': "You're on the waitlist",
  'Te avisaremos en cuanto puedas usar tu crédito.':
    "We'll tell you as soon as you can use your credit.",

  'Tu próximo pago se acerca': 'Your next payment is coming up',
  'Ten listo tu dinero unos días antes. Pagar a tiempo cuida tu crédito.':
    'Have your money ready some days before. Paying on time keeps your credit healthy.',
  'Estrena hoy, paga en 6 quincenas': 'Yours today, paid in 6 installments',
  'Esta semana hay tiendas con envío gratis. Encuéntralas en el inicio.':
    'Some shops deliver for free this week. Find them on the home screen.',
  'Ver tiendas': 'See shops',
  '¿Te gusta Tavu?': 'Do you like Tavu?',
  'Tu calificación ayuda a que más personas nos conozcan.':
    'Your rating helps more people find us.',
  Calificar: 'Rate',
  'No, gracias': 'No, thanks',
  'Cuida tu NIP': 'Keep your PIN safe',
  'Nunca te lo pediremos por teléfono ni por mensaje. No lo compartas con nadie.':
    'We will never ask for it by phone or message. Share it with nobody.',

  'Paga tus servicios': 'Pay your bills',
  'Vuelve a pagar': 'Pay again',
  Promociones: 'Offers',
  'Estrena hoy y paga en 6 quincenas': 'Yours today, paid in 6 installments',
  'Tiendas para ti': 'Shops for you',
  'Todas las tiendas': 'All shops',
  'Visto hace poco': 'Seen lately',
  'Recarga tu celular': 'Top up your phone',
  'Lo mejor del mercado': 'Best of the market',
  'Compra por categoría': 'Shop by category',
  'Date un gusto': 'Treat yourself',
  'Sin intereses': 'No interest',
  'Tarjetas de regalo': 'Gift cards',
  'Todas las tarjetas': 'All gift cards',
  'Tus recibos': 'Your bills',
  'Lo más buscado': 'Most wanted',
  'Cerca de ti': 'Near you',
  'Más tiendas': 'More shops',
  'Para el antojo': 'For a treat',
  'Paga en el mostrador': 'Pay at the counter',

  '{} GB por {} días': '{} GB for {} days',
  'Llamadas y mensajes sin límite en todo México. Tus redes sociales no gastan datos, y lo que no uses se suma a tu siguiente recarga.':
    'Unlimited calls and messages all over Mexico. Your social networks use no data, and what you leave is added to your next top-up.',
  'Tarjeta de regalo': 'Gift card',

  Luz: 'Power',
  Agua: 'Water',
  Televisión: 'TV',
  Recargas: 'Top-ups',
  Regalos: 'Gifts',
  Casetas: 'Tolls',
  Seguros: 'Insurance',
  Escuelas: 'Schools',
  Gobierno: 'Government',
  Más: 'More',
  Tecnología: 'Electronics',
  Hogar: 'Home',
  Moda: 'Fashion',
  Deportes: 'Sports',
  Juegos: 'Games',
  Mascotas: 'Pets',
  Belleza: 'Beauty',
  Todo: 'Everything',
  Ofertas: 'Deals',

  casa: 'home',
  mamá: 'mom',
  'hasta 12 pagos': 'up to 12 payments',
  '10% más': '10% extra',
  Nueva: 'New',
  'Envío gratis': 'Free delivery',
  'Más vendido': 'Best seller',

  'Recibo bimestral': 'Bill every two months',
  'Recibo mensual': 'Monthly bill',
  'Monterrey y zona': 'Monterrey area',
  'Guadalajara y zona': 'Guadalajara area',
  'Gas natural': 'Natural gas',
  'Tanque estacionario': 'Gas tank',
  'Internet y telefonía': 'Internet and phone',
  'Internet de fibra óptica': 'Fibre internet',
  'Internet y televisión': 'Internet and TV',
  'Televisión satelital': 'Satellite TV',
  'Televisión por cable': 'Cable TV',
  'Recarga al instante': 'Topped up at once',
  'Tarjeta de regalo digital': 'Digital gift card',
  'Saldo para autopistas': 'Motorway balance',
  'Auto y hogar': 'Car and home',
  'Vida y salud': 'Life and health',
  'Colegiatura mensual': 'Monthly fees',
  'Colegiatura y trámites': 'Fees and paperwork',
  'Pago anual o bimestral': 'Yearly or every two months',
  'Pago anual': 'Yearly',

  'Ropa y accesorios': 'Clothes and accessories',
  'Pantallas, celulares y cómputo': 'Screens, phones and computers',
  'Muebles y decoración': 'Furniture and decoration',
  'Calzado deportivo': 'Sports shoes',
  'Alimento y juguetes': 'Food and toys',
  'Maquillaje y cuidado de la piel': 'Make-up and skin care',
  'Libros y papelería': 'Books and stationery',
  'Vuelos y hoteles': 'Flights and hotels',
  'Todo para entrenar': 'All for your training',
  'Juegos para todas las edades': 'Games for every age',
  'Bicicletas y refacciones': 'Bicycles and parts',
  'Cámaras e impresiones': 'Cameras and prints',
  Despensa: 'Groceries',
  'Medicinas las 24 horas': 'Medicine around the clock',
  'Herramientas y pintura': 'Tools and paint',
  'Calzado para toda la familia': 'Shoes for the whole family',
  Electrónica: 'Electronics',
  Supermercado: 'Supermarket',
  'Lentes y exámenes de la vista': 'Glasses and eye tests',
  'Cualquier otra tienda': 'Any other shop',
  'Tacos y antojitos': 'Tacos and snacks',
  'Café de altura': 'Highland coffee',
  'Comida corrida': 'Set lunches',
  Panadería: 'Bakery',

  'Audífonos Cenzontle Pro': 'Cenzontle Pro headphones',
  'Laptop Tecolote 14"': 'Tecolote 14" laptop',
  'Reloj Venado Fit': 'Venado Fit watch',
  'Cámara Luciérnaga Mini': 'Luciérnaga Mini camera',
  'Licuadora Molcajete 700 W': 'Molcajete 700 W blender',
  'Sofá Siesta de 2 plazas': 'Siesta two-seat sofa',
  'Lámpara Luna Llena': 'Luna Llena lamp',
  'Tenis Liebre para correr': 'Liebre running shoes',
  'Playera de algodón Nopalito': 'Nopalito cotton T-shirt',
  'Bolsa de mano Talavera': 'Talavera handbag',
  'Bicicleta Sierra rodada 29': 'Sierra 29-inch bicycle',
  'Mancuernas de 10 kg': '10 kg dumbbells',
  'Balón Relámpago': 'Relámpago football',
  'Control inalámbrico Axolote': 'Axolote wireless controller',
  'Trompo de colección': "Collector's spinning top",
  'Croquetas Xolo 10 kg': 'Xolo dog food, 10 kg',
  'Crema de noche Nácar': 'Nácar night cream',
  'Agua de azahar': 'Orange blossom water',
};

/** Returns the names of the months in a language: first the long names, then the short ones. */
const monthsIn = (locale: string): string[] =>
  (['long', 'short'] as const).flatMap(month =>
    Array.from({length: 12}, (_, index) =>
      new Date(2000, index).toLocaleDateString(locale, {month}),
    ),
  );

const englishMonths = monthsIn('en');
const months = new Map(monthsIn('es-MX').map((name, index) => [name, englishMonths[index] ?? '']));

const texts = new Map([...months, ...Object.entries(commonTexts)]);

/** Adds translations from Spanish to English. Each file in `areas` can export its own as `english`. */
export function addTranslations(more: Record<string, string>) {
  for (const [text, english] of Object.entries(more)) {
    texts.set(text, english);
  }
}

/** Matches the variable parts of a text: dates such as "8 de enero" or "8 ene", amounts and other numbers. */
const VARIABLE_PARTS = new RegExp(
  `\\d+ (?:de )?(?:${[...months.keys()].join('|')})\\b|\\$?\\d[\\d,]*(?:\\.\\d+)?`,
  'g',
);

function translateVariablePart(value: string): string {
  const [day, month = ''] = value.split(/ (?:de )?/);
  return months.has(month) ? `${months.get(month)} ${day}` : value;
}

/**
 * Translates a Spanish text to English. Returns a text without a translation unchanged. In translations, "{}"
 * stands for a date or number: `'Pago {} de {}': 'Payment {} of {}'`.
 */
export function translateToEnglish(text: string): string {
  const values = text.match(VARIABLE_PARTS) ?? [];
  const pattern = text.replace(VARIABLE_PARTS, '{}');
  const english = texts.get(text) ?? texts.get(pattern) ?? (pattern === '{}' ? pattern : text);
  return english.replace(/\{\}/g, () => translateVariablePart(values.shift() ?? ''));
}
