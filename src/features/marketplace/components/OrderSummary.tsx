import {Text} from 'react-native';
import {BreakdownRow} from '#/components/checkout/BreakdownRow';
import {CheckoutStepContainer} from '#/components/checkout/CheckoutStepContainer';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {PriceFormatter} from '#/localisation/money';
import type {ProductTotalBreakdown} from '../actions';

type OrderSummaryProps = {
  breakdown: ProductTotalBreakdown;
  /** The cart's amounts before the user changed the shipping address. Null if they haven't changed it. */
  previous: ProductTotalBreakdown | null;
};

const formatCents = (cents: number) => PriceFormatter.format(cents / 100);

/** The amounts of a cart, line by line. Unknown amounts are left out. */
export function OrderSummary({breakdown, previous}: OrderSummaryProps) {
  const {subTotal, discountTotal, shippingTotal, total} = breakdown;
  const lines: [label: string, cents: number | undefined, previousCents?: number][] = [
    [translate('marketplace_finance_subtotal'), subTotal || undefined],
    [translate('marketplace_finance_discount'), discountTotal],
    [translate('marketplace_finance_shipping'), shippingTotal, previous?.shippingTotal],
    [translate('marketplace_finance_total'), total || undefined, previous?.total],
  ];
  return (
    <CheckoutStepContainer>
      <Text style={textStyles.title}>{translate('marketplace_finance_finalize')}</Text>
      {lines.map(
        ([label, cents, previousCents = cents], index) =>
          cents !== undefined && (
            <BreakdownRow
              isTotal={index === lines.length - 1}
              key={label}
              label={label}
              pill={
                previousCents !== cents && (
                  <Text style={textStyles.caption}>
                    {translate('marketplace_finance_former', {0: formatCents(previousCents ?? 0)})}
                  </Text>
                )
              }
              value={formatCents(cents)}
            />
          ),
      )}
    </CheckoutStepContainer>
  );
}
