import {Text} from 'react-native';
import {BillLinesV2} from '#/components/checkout/BillLinesV2';
import {CheckoutStepContainer} from '#/components/checkout/CheckoutStepContainer';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {PriceFormatter} from '#/localisation/money';
import type {ProductTotalBreakdown} from '../actions';

/** What a cart comes to, line by line. An amount that isn't known has no line. */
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
            <BillLinesV2
              isFirsLine={false}
              isLastLine={index === lines.length - 1}
              key={label}
              lineItem={{label, value: PriceFormatter.format(cents / 100)}}
            />
          ),
      )}
    </CheckoutStepContainer>
  );
}
