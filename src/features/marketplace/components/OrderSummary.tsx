import {Text} from 'react-native';
import {BreakdownRow} from '#/components/checkout/BreakdownRow';
import {CheckoutStepContainer} from '#/components/checkout/CheckoutStepContainer';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {PriceFormatter} from '#/localisation/money';
import type {ProductTotalBreakdown} from '../actions';

/** The amounts of a cart, line by line. Unknown amounts are left out. */
export function OrderSummary({breakdown}: {breakdown: ProductTotalBreakdown}) {
  const {subTotal, discountTotal, shippingTotal, total} = breakdown;
  const lines: [label: string, cents: number | undefined][] = [
    [translate('marketplace_finance_subtotal'), subTotal || undefined],
    [translate('marketplace_finance_discount'), discountTotal],
    [translate('marketplace_finance_shipping'), shippingTotal],
    [translate('marketplace_finance_total'), total || undefined],
  ];
  return (
    <CheckoutStepContainer>
      <Text style={textStyles.title}>{translate('marketplace_finance_finalize')}</Text>
      {lines.map(
        ([label, cents], index) =>
          cents !== undefined && (
            <BreakdownRow
              isTotal={index === lines.length - 1}
              key={label}
              label={label}
              value={PriceFormatter.format(cents / 100)}
            />
          ),
      )}
    </CheckoutStepContainer>
  );
}
