import {StyleSheet, View} from 'react-native';
import type {RecentStatements} from '#/api/types/useEverywhere';
import {ActionComponent} from '#/components/serverActions';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {SectionTitleWithCTA} from '../transactions/SectionTitleWithCTA';
import {StatementContainer} from './StatementContainer';

type StatementsOverviewProps = {
  statementsOverview: RecentStatements;
  onBatchFinance: (statementUuid: string) => void;
};

/** The current statement and the previous one, with a link to all others. */
export const StatementsOverview = ({
  statementsOverview: {currentStatement, pastStatement, seeAll},
  ...shared
}: StatementsOverviewProps) => (
  <View style={styles.section}>
    <ActionComponent action={{type: seeAll.actionType, label: ''}}>
      {start => <SectionTitleWithCTA cta={start} title={translate('statements_overview_recent')} />}
    </ActionComponent>
    <StatementContainer container={currentStatement} {...shared} />
    {pastStatement && <StatementContainer container={pastStatement} {...shared} />}
  </View>
);

const styles = StyleSheet.create({section: {gap: spacing.spacingOneAndHalfx}});
