/*
 * Holds the fixed texts about VIP benefits and about the conditions for staying a VIP.
 */
import type {StatusDetails} from '../../src/api/types/account';

/**
 * This is one object for all VIP users, so it must not be changed per user. The conditions are
 * display text only: `membershipOf` decides who is a VIP and doesn't look at them. When a text
 * changes here, its key in the `english` map of the account area has to change too.
 */
export const vip: StatusDetails['vip'] = {
  title: 'Tus beneficios',
  ctaLabel: 'Ver todos tus beneficios',
  benefits: [
    {type: 'ZERO_APR', description: 'Compras sin intereses en tiendas elegidas'},
    {type: 'INCREASE_CREDIT', description: 'Tu crédito crece cada vez que pagas a tiempo'},
    {type: 'DELAYED_PAYMENT', description: 'Mueve un pago una quincena, sin recargos'},
    {type: 'CUSTOMER_SUPPORT', description: 'Atención preferente, todos los días del año'},
    {type: 'EXCLUSIVE_STORES', description: 'Tiendas que solo abren para VIP'},
    {type: 'CONCURRENT_DIRECT_LOANS', description: 'Hasta dos préstamos en efectivo a la vez'},
    {type: 'PHYSICAL_CARD', description: 'Tu tarjeta física, con envío gratis'},
    {type: 'CUSTOMIZE_APP', description: 'Elige los colores de tu app y de su ícono'},
  ],
  maintenanceConditionsContainer: {
    title: 'Sigue siendo',
    subtitle: 'Lo revisamos cada seis meses. Esto es todo lo que hace falta:',
    conditions: [
      {title: 'Paga a tiempo', description: 'Al menos 10 de cada 12 quincenas.'},
      {title: 'Usa tu crédito', description: 'Haz una compra cada tres meses, del monto que sea.'},
    ],
  },
};
