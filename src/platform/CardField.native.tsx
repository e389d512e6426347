import {CardField as StripeCardField} from '@stripe/stripe-react-native';
import type {CardFieldProps} from './CardField';

export function CardField({label, onChange}: CardFieldProps) {
  return (
    <StripeCardField
      accessibilityLabel={label}
      onCardChange={({complete}) => onChange(complete)}
      postalCodeEnabled={false}
      style={{height: 48}}
    />
  );
}
