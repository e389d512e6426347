import {StyleSheet, Text} from 'react-native';
import type {PriceProperties} from '#/api/types/home';
import {readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {PriceFormatter} from '#/localisation/money';
import {customColors} from '#/theme/theme';

type PricePart = {text: string; look?: 'oldPrice' | 'offer'};

function getPriceParts(properties: PriceProperties): PricePart[] {
  const {discountPercentage, formattedPrice, price, reducedPrice} = properties;
  if (reducedPrice) {
    return [
      {text: formattedPrice || PriceFormatter.format(price), look: 'oldPrice'},
      {text: translate('price_properties_join')},
      {text: PriceFormatter.format(reducedPrice), look: 'offer'},
    ];
  }
  const discount = discountPercentage
    ? translate('price_properties_discount', {discountPercentage})
    : '';
  return [{text: formattedPrice ?? ''}, {text: discount, look: 'offer'}];
}

/** Returns the text that `PricePropertiesText` shows. Use it in accessible names. */
export const describePrice = (properties?: PriceProperties | null): string =>
  properties
    ? getPriceParts(properties)
        .map(({text}) => text)
        .join('')
    : '';

export function PricePropertiesText({priceProperties}: {priceProperties: PriceProperties}) {
  return (
    <Text style={styles.line}>
      {getPriceParts(priceProperties).map(({look, text}) => (
        <Text key={text} style={look && styles[look]}>
          {text}
        </Text>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({
  line: {...textStyles.bold, lineHeight: 20},
  oldPrice: {color: readableColor(customColors.tavuGray), textDecorationLine: 'line-through'},
  offer: {color: readableColor(customColors.alert)},
});
