import {StyleSheet, Text} from 'react-native';
import type {PriceProperties} from '#/api/types/home';
import {FittingText} from '#/components/text/FittingText';
import {readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {translate} from '#/localisation/i18n';
import {PriceFormatter} from '#/localisation/money';
import {customColors} from '#/theme/theme';

type PricePropertiesTextProps = {priceProperties: PriceProperties; disabled?: boolean};

export function PricePropertiesText({priceProperties, disabled}: PricePropertiesTextProps) {
  const {discountPercentage, formattedPrice, price, reducedPrice} = priceProperties;
  return (
    <FittingText style={[styles.line, disabled && styles.dimmed]}>
      {reducedPrice ? (
        <>
          <Text style={styles.oldPrice}>{formattedPrice || PriceFormatter.format(price)}</Text>
          {translate('price_properties_join')}
          <Text style={styles.offer}>{PriceFormatter.format(reducedPrice)}</Text>
        </>
      ) : (
        formattedPrice
      )}
      {!reducedPrice && !!discountPercentage && (
        <Text style={styles.offer}>
          {translate('price_properties_discount', {discountPercentage})}
        </Text>
      )}
    </FittingText>
  );
}

const styles = StyleSheet.create({
  line: {...textStyles.bold, lineHeight: 20},
  dimmed: {opacity: 0.5},
  oldPrice: {color: readableColor(customColors.tavuGray), textDecorationLine: 'line-through'},
  offer: {color: readableColor(customColors.alert)},
});
