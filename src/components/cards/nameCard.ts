import type {PaymentCard} from '#/api/types/payments';

/** Returns the brand and the last digits of a card, such as "Visa *4242". */
export const nameCard = ({brand, lastFourDigits}: Omit<PaymentCard, 'uuid'>) =>
  // The back end writes "MasterCard".
  `${brand === 'MasterCard' ? 'Mastercard' : brand} *${lastFourDigits}`.trim();
