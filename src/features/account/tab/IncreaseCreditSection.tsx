import {StyleSheet, View} from 'react-native';
import type {CreditIncreaseContainer} from '#/api/types/account';
import {ActionComponent} from '#/components/serverActions';
import {translate} from '#/localisation/i18n';
import {type AppTheme, spacing} from '#/theme/theme';
import {AccountScreenSectionTitle} from '../components/AccountScreenSectionTitle';
import {IncreaseCreditTask} from './IncreaseCreditTask';

type IncreaseCreditSectionProps = {tasks: CreditIncreaseContainer[]; appTheme: AppTheme};

export const IncreaseCreditSection = ({tasks, appTheme}: IncreaseCreditSectionProps) => (
  <View style={styles.section}>
    <AccountScreenSectionTitle title={translate('account_increase_credit_title')} />
    {tasks.map(task => (
      <ActionComponent
        action={{type: task.ctaProperties.actionType, label: '', payload: ''}}
        key={task.title}
      >
        {startAction => (
          <IncreaseCreditTask appTheme={appTheme} onPress={startAction} task={task} />
        )}
      </ActionComponent>
    ))}
  </View>
);

const styles = StyleSheet.create({section: {gap: spacing.spacing2x}});
