import {StyleSheet, Text, View} from 'react-native';
import type {CreditContainer} from '#/api/types/account';
import type {LabelValuePair} from '#/api/types/money';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {darkenForWhiteText} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {navigate} from '#/core/navigation';
import {type AppTheme, customColors, spacing} from '#/theme/theme';
import {AccountProgressBar} from './AccountProgressBar';

type AccountCreditContainerProps = {creditContainer: CreditContainer; appTheme: AppTheme};

/** A button with the available, the used and the total credit. Opens the screen with the details. */
export function AccountCreditContainer({creditContainer, appTheme}: AccountCreditContainerProps) {
  const {creditAvailable, creditUsed, totalCredit, usagePercentage} = creditContainer;
  const color = darkenForWhiteText(appTheme.colors.start);
  return (
    <MultiplatformPressable onPress={() => navigate({routeName: 'AccountCreditLimit'})}>
      <ElevatedContainer customStyles={styles.card}>
        <View style={styles.available}>
          <Text style={textStyles.caption}>{creditAvailable.label}</Text>
          <Text style={textStyles.figure}>{creditAvailable.value.displayValue}</Text>
        </View>
        <View style={styles.parts}>
          <CreditAmount color={color} part={creditUsed} />
          <CreditAmount color={customColors.secondaryText} isAtEnd part={totalCredit} />
        </View>
        <AccountProgressBar color={color} progress={usagePercentage} tint={appTheme.tint} />
      </ElevatedContainer>
    </MultiplatformPressable>
  );
}

type CreditAmountProps = {part: LabelValuePair; color: string; isAtEnd?: boolean};

const CreditAmount = ({part, color, isAtEnd = false}: CreditAmountProps) => (
  <View style={isAtEnd && styles.end}>
    <Text style={textStyles.caption}>{part.label}</Text>
    <Text style={[textStyles.title, {color}]}>{part.value.displayValue}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: {gap: spacing.spacing2x},
  available: {alignItems: 'center'},
  parts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: spacing.spacing1x,
  },
  end: {marginLeft: 'auto', alignItems: 'flex-end'},
});
