import {StyleSheet, Text, View} from 'react-native';
import type {AppProductIcon} from '#/api/types/loans';
import {IdentIconStandalone} from '#/components/cards/IdentIconStandalone';
import {WrappingRow} from '#/components/cards/WrappingRow';
import {Spinner} from '#/components/messages/Spinner';
import {textStyles} from '#/components/text/textStyles';
import {customColors, fonts, spacing} from '#/theme/theme';

type ProductHeaderProps = {
  productIcon?: AppProductIcon | null;
  title: string;
  date: string;
  amountValue?: string | null;
  /** Shows a spinner in place of the amount. */
  isLoading?: boolean;
};

/** Shows the product, the date and the amount of a purchase. */
export function ProductHeader({
  productIcon,
  title,
  date,
  amountValue,
  isLoading = false,
}: ProductHeaderProps) {
  return (
    <View style={styles.row}>
      {productIcon && (
        <IdentIconStandalone
          backgroundColorHex={productIcon.iconHex || customColors.lightGray}
          imageUrl={productIcon.iconUrl}
        />
      )}
      <WrappingRow
        end={
          isLoading ? (
            <Spinner />
          ) : (
            !!amountValue && <Text style={[textStyles.label, fonts.medium]}>{amountValue}</Text>
          )
        }
        style={styles.texts}
      >
        <Text numberOfLines={2} style={textStyles.bold}>
          {title}
        </Text>
        <Text style={textStyles.caption}>{date}</Text>
      </WrappingRow>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacingOneAndHalfx},
  texts: {flex: 1},
});
