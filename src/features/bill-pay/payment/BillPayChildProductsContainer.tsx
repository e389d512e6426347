import {StyleSheet, Text, View} from 'react-native';
import {TextButton} from '#/components/buttons/TextButton';
import {WrappingRow} from '#/components/cards/WrappingRow';
import type {ProductModel} from '#/components/products/sectionModel';
import {readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {ChoiceCard} from '#/credit/cards/ChoiceCard';
import {translate} from '#/localisation/i18n';
import {colors, customColors, spacing} from '#/theme/theme';

interface ChildProductContainerProps {
  product: ProductModel;
  isSelected: boolean;
  onPress: () => void;
  seeMore: () => void;
}

function ChildProductContainer({
  product: {description, selectableAmount, title},
  isSelected,
  onPress,
  seeMore,
}: ChildProductContainerProps) {
  return (
    <ChoiceCard
      isSelected={isSelected}
      onPress={onPress}
      secondAction={
        description ? (
          <TextButton
            isSmall
            onPress={seeMore}
            style={styles.more}
            text={translate('bill_pay_child_see_more')}
          />
        ) : null
      }
    >
      <WrappingRow
        end={
          selectableAmount?.display && (
            <Text style={[styles.amount, isSelected && styles.selectedAmount]}>
              {selectableAmount.display.displayValue}
            </Text>
          )
        }
      >
        <Text style={[textStyles.bold, isSelected && styles.selectedTitle]}>{title}</Text>
      </WrappingRow>
      {description ? (
        <Text numberOfLines={2} style={textStyles.body}>
          {description}
        </Text>
      ) : null}
    </ChoiceCard>
  );
}

interface BillPayChildProductsContainerProps {
  products: ProductModel[];
  selectedProduct?: ProductModel;
  /** If false, the other products are hidden once the user has selected one. */
  showAll: boolean;
  selectProduct: (product: ProductModel) => void;
  /** Shows the details of a product. */
  seeMore: (product: ProductModel) => void;
}

/** Lets the user choose one of a biller's products. */
export function BillPayChildProductsContainer({
  products,
  selectedProduct,
  showAll,
  selectProduct,
  seeMore,
}: BillPayChildProductsContainerProps) {
  const shownProducts = selectedProduct && !showAll ? [selectedProduct] : products;
  return (
    <View
      accessibilityLabel={translate('bill_pay_select_child_product')}
      accessibilityRole="radiogroup"
      style={styles.list}
    >
      {shownProducts.map(product => {
        const isSelected = product.uuid === selectedProduct?.uuid;
        return (
          <ChildProductContainer
            isSelected={isSelected}
            key={product.uuid}
            onPress={() => isSelected || selectProduct(product)}
            product={product}
            seeMore={() => seeMore(product)}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: {gap: spacing.spacing1x},
  selectedTitle: {color: readableBlue},
  amount: {
    ...textStyles.bold,
    overflow: 'hidden',
    paddingHorizontal: spacing.spacing1x,
    paddingVertical: spacing.spacingHalfx,
    borderRadius: spacing.spacing2x,
    backgroundColor: customColors.secondaryText,
    color: colors.surface,
  },
  // Aligns the link with the texts of the card above it.
  more: {
    alignSelf: 'flex-start',
    marginTop: -spacing.spacingOneAndHalfx,
    marginLeft: spacing.spacing4x,
  },
  selectedAmount: {backgroundColor: readableBlue},
});
