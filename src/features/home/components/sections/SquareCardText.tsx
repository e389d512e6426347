import {StyleSheet, Text, View} from 'react-native';
import type {PriceProperties} from '#/api/types/home';
import {PricePropertiesText} from '#/components/products/PricePropertiesText';
import {textStyles} from '#/components/text/textStyles';

type SquareCardTextProps = {
  categoryName: string;
  priceProperties?: PriceProperties | null;
};

/** The name of a card. For a product, its price is shown above the name. */
export function SquareCardText({categoryName, priceProperties}: SquareCardTextProps) {
  return (
    <View>
      {priceProperties && <PricePropertiesText priceProperties={priceProperties} />}
      <Text numberOfLines={2} style={styles.name}>
        {categoryName}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  name: {...textStyles.body, lineHeight: 20},
});
