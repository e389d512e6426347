import {CardField as StripeCardField} from '@stripe/stripe-react-native';
import type {CardFieldProps} from './CardField';

export function CardField({label, isLocked, onChange}: CardFieldProps) {
  return (
    <StripeCardField
      accessibilityLabel={label}
      disabled={isLocked}
      onCardChange={({complete}) => onChange(complete)}
      postalCodeEnabled={false}
      style={{height: 48}}
    />
  );
}
