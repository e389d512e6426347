import {StyleSheet, Text, View} from 'react-native';
import type {AppProductIcon} from '#/api/types/loans';
import type {DisplayValue} from '#/api/types/money';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {IdentIconStandalone} from '#/components/cards/IdentIconStandalone';
import {Spinner} from '#/components/messages/Spinner';
import {textStyles} from '#/components/text/textStyles';
import {customColors, fonts, spacing} from '#/theme/theme';

type PaymentDetailsItemProps = {
  title: string;
  subtitle: string;
  amount: DisplayValue;
  icon?: AppProductIcon | null;
  isLoading?: boolean;
  /** Without it the item can't be pressed. */
  onPress?: () => void;
};

/** A part of a payment. */
export function PaymentDetailsItem({
  title,
  subtitle,
  amount,
  icon,
  isLoading = false,
  onPress,
}: PaymentDetailsItemProps) {
  const card = (
    <ElevatedContainer customStyles={styles.card}>
      {icon && (
        <IdentIconStandalone
          backgroundColorHex={icon.iconHex || customColors.tavuLightGray}
          imageUrl={icon.iconUrl}
        />
      )}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={textStyles.bold}>
          {title}
        </Text>
        <Text style={textStyles.caption}>{subtitle}</Text>
      </View>
      {isLoading ? (
        <Spinner />
      ) : (
        <Text style={[textStyles.label, fonts.medium]}>{amount.displayValue}</Text>
      )}
    </ElevatedContainer>
  );
  return onPress ? <MultiplatformPressable onPress={onPress}>{card}</MultiplatformPressable> : card;
}

const styles = StyleSheet.create({
  card: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacingOneAndHalfx},
  texts: {flex: 1, gap: spacing.spacingHalfx},
});
