import type {AppProductIcon} from '#/api/types/loans';
import type {DisplayValue} from '#/api/types/money';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {ProductHeader} from '#/components/checkout/ProductHeader';

type PaymentDetailsItemProps = {
  title: string;
  subtitle: string;
  amount: DisplayValue;
  icon?: AppProductIcon | null;
  isLoading?: boolean;
  onPress?: () => void;
};

export function PaymentDetailsItem({
  title,
  subtitle,
  amount,
  icon,
  isLoading,
  onPress,
}: PaymentDetailsItemProps) {
  const card = (
    <ElevatedContainer>
      <ProductHeader
        amountValue={amount.displayValue}
        date={subtitle}
        isLoading={isLoading}
        productIcon={icon}
        title={title}
      />
    </ElevatedContainer>
  );
  return onPress ? <MultiplatformPressable onPress={onPress}>{card}</MultiplatformPressable> : card;
}
