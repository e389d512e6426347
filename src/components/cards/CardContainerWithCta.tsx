import {StyleSheet} from 'react-native';
import {FlatButtonSmall} from '#/components/buttons/FlatButtonSmall';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {spacing} from '#/theme/theme';
import {getPaymentMethodIcon} from './getPaymentMethodIcon';
import {nameCard} from './nameCard';
import {PaymentMethodDisplay} from './PaymentMethodDisplay';

type CardContainerWithCtaProps = {
  cardDetails: {lastFour: string; brand: string};
  title: string;
  ctaText: string;
  onPress: () => void;
  /** Whether the card is for contactless payments in shops. */
  inStore?: boolean;
};

/** A card, and what can be done about it. */
export function CardContainerWithCta({
  cardDetails: {brand, lastFour},
  title,
  ctaText,
  onPress,
  inStore = false,
}: CardContainerWithCtaProps) {
  return (
    <ElevatedContainer customStyles={styles.card}>
      <PaymentMethodDisplay
        containerStyle={styles.method}
        hideBorder
        icon={getPaymentMethodIcon(brand, false, inStore)}
        title={title}
        value={nameCard({brand, lastFourDigits: lastFour})}
      />
      <FlatButtonSmall mode="outlined" onPress={onPress} text={ctaText} />
    </ElevatedContainer>
  );
}

const styles = StyleSheet.create({
  card: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacingOneAndHalfx},
  method: {flex: 1},
});
