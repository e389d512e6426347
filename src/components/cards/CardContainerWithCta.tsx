import {FlatButtonSmall} from '#/components/buttons/FlatButtonSmall';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {getPaymentMethodIcon} from './getPaymentMethodIcon';
import {nameCard} from './nameCard';
import {PaymentMethodDisplay} from './PaymentMethodDisplay';
import {WrappingRow} from './WrappingRow';

type CardContainerWithCtaProps = {
  cardDetails: {lastFour: string; brand: string};
  title: string;
  ctaText: string;
  onPress: () => void;
  /** Whether the card is for contactless payments in shops. */
  inStore?: boolean;
};

/** A payment card with a button. */
export function CardContainerWithCta({
  cardDetails: {brand, lastFour},
  title,
  ctaText,
  onPress,
  inStore = false,
}: CardContainerWithCtaProps) {
  return (
    <ElevatedContainer>
      <WrappingRow end={<FlatButtonSmall mode="outlined" onPress={onPress} text={ctaText} />}>
        <PaymentMethodDisplay
          hideBorder
          icon={getPaymentMethodIcon(brand, false, inStore)}
          title={title}
          value={nameCard({brand, lastFourDigits: lastFour})}
        />
      </WrappingRow>
    </ElevatedContainer>
  );
}
