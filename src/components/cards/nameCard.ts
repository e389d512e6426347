import type {PaymentCard} from '#/api/types/payments';

/** "Visa *4242". */
export const nameCard = ({brand, lastFourDigits}: Omit<PaymentCard, 'uuid'>) =>
  `${brand} *${lastFourDigits}`.trim();
