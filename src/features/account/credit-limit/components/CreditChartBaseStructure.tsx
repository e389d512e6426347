import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {CreditProjection} from '#/api/types/account';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {darkenForWhiteText} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {type AppTheme, spacing} from '#/theme/theme';
import {AccountScreenSectionTitle} from '../../components/AccountScreenSectionTitle';

type CreditChartBaseStructureProps = {
  projectionDetails: CreditProjection;
  appTheme: AppTheme;
  children: ReactNode;
};

/** The card around a credit chart, with a title, a subtitle and a legend. */
export function CreditChartBaseStructure({
  projectionDetails: {sectionTitle, title, subtitle, legend},
  appTheme,
  children,
}: CreditChartBaseStructureProps) {
  return (
    <View style={styles.section}>
      <AccountScreenSectionTitle title={sectionTitle} />
      <ElevatedContainer customStyles={styles.card}>
        <View>
          <Text style={textStyles.body}>{title}</Text>
          <Text style={[textStyles.figure, {color: darkenForWhiteText(appTheme.colors.start)}]}>
            {subtitle}
          </Text>
        </View>
        {children}
        {!!legend && <Text style={styles.legend}>{legend}</Text>}
      </ElevatedContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  section: {gap: spacing.spacing2x},
  card: {gap: spacing.spacing2x},
  legend: {...textStyles.caption, textAlign: 'center'},
});
