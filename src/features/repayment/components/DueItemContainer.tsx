import {StyleSheet, Text, View} from 'react-native';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {WrappingRow} from '#/components/cards/WrappingRow';
import {Spinner} from '#/components/messages/Spinner';
import {readableBlue, readableColor} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {TavuCardPrototype} from '#/components/virtual-card/TavuCardPrototype';
import {translate} from '#/localisation/i18n';
import {customColors, spacing} from '#/theme/theme';
import {StatusBadge} from './StatusBadge';

type DueItemContainerProps = {
  itemKey: string;
  onPress: (itemKey: string) => void;
  isLoading?: boolean;
  title: string;
  subtitle: string;
  isOverdue?: boolean;
  isProcessing?: boolean;
  /** Whether a picture of the Tavu card is shown next to the texts. */
  showTavuCard?: boolean;
};

/** A loan or statement with a payment due. */
export function DueItemContainer({
  itemKey,
  onPress,
  isLoading = false,
  title,
  subtitle,
  isOverdue = false,
  isProcessing = false,
  showTavuCard = false,
}: DueItemContainerProps) {
  return (
    <MultiplatformPressable onPress={() => onPress(itemKey)}>
      <ElevatedContainer customStyles={styles.card}>
        {showTavuCard && <TavuCardPrototype overrideLogosPx={18} />}
        <WrappingRow
          end={
            isLoading ? (
              <Spinner />
            ) : (
              <View style={styles.end}>
                {isProcessing && <StatusBadge status="PROCESSING" />}
                {isOverdue && <StatusBadge status="OVERDUE" />}
                <Text style={styles.link}>{translate('view_upcoming_loan_details')}</Text>
              </View>
            )
          }
          style={styles.texts}
        >
          <Text numberOfLines={2} style={[styles.title, isOverdue && styles.overdue]}>
            {title}
          </Text>
          <Text style={textStyles.body}>{subtitle}</Text>
        </WrappingRow>
      </ElevatedContainer>
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  card: {flexDirection: 'row', alignItems: 'center', gap: spacing.spacingOneAndHalfx},
  texts: {flex: 1},
  title: {...textStyles.title, color: readableBlue},
  overdue: {color: readableColor(customColors.alert)},
  end: {alignItems: 'flex-end', gap: spacing.spacingHalfx},
  link: {...textStyles.bold, color: readableBlue},
});
