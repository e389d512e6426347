import {StyleSheet, Text, View} from 'react-native';
import type {CreditBreakdown} from '#/api/types/account';
import {textStyles} from '#/components/text/textStyles';
import {type AppTheme, spacing} from '#/theme/theme';
import {AccountScreenSectionTitle} from '../../components/AccountScreenSectionTitle';
import {CreditLimitContainer} from './CreditLimitContainer';

type FullCreditLimitsContainerProps = {breakdown: CreditBreakdown; appTheme: AppTheme};

/** The title and the limit of one kind of credit, such as cash loans. */
export function FullCreditLimitsContainer({
  breakdown: {title, subtitle, summary},
  appTheme,
}: FullCreditLimitsContainerProps) {
  return (
    <View style={styles.section}>
      <View>
        <AccountScreenSectionTitle title={title} />
        <Text style={textStyles.body}>{subtitle}</Text>
      </View>
      <CreditLimitContainer credit={summary} progressColor={appTheme.colors.start} />
    </View>
  );
}

const styles = StyleSheet.create({section: {gap: spacing.spacing2x}});
