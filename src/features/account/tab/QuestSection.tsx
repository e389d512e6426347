import {StyleSheet, Text, View} from 'react-native';
import type {QuestTask, StatusDetails} from '#/api/types/account';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {darkenForWhiteText, readableBlue} from '#/components/text/readableColor';
import {textStyles} from '#/components/text/textStyles';
import {navigate} from '#/core/navigation';
import {type AppTheme, spacing} from '#/theme/theme';
import {AccountScreenSectionTitle} from '../components/AccountScreenSectionTitle';
import {OverUnderText} from '../components/OverUnderText';
import {AccountProgressBar} from './AccountProgressBar';
import {SeeAllBenefitsContainer} from './SeeAllBenefitsContainer';
import {UserStatusDetailsBaseContainer} from './UserStatusDetailsBaseContainer';

type QuestSectionProps = {
  questDetails: NonNullable<StatusDetails['quest']>;
  appTheme: AppTheme;
};

/** The tasks that lead to VIP membership. */
export function QuestSection({questDetails, appTheme}: QuestSectionProps) {
  const {title, subtitle, taskContainers, benefitsContainer} = questDetails;
  const color = darkenForWhiteText(appTheme.colors.start);
  return (
    <UserStatusDetailsBaseContainer>
      <AccountScreenSectionTitle title={title} />
      <Text style={[textStyles.body, styles.subtitle]}>{subtitle}</Text>
      {taskContainers.map(task => (
        <QuestChallenge color={color} key={task.title} task={task} />
      ))}
      {benefitsContainer && (
        <SeeAllBenefitsContainer
          label={benefitsContainer.containerTitle}
          onPress={() => navigate({routeName: 'QuestVipBenefits'})}
        />
      )}
    </UserStatusDetailsBaseContainer>
  );
}

/** Returns the route of a VIP task's screen, or undefined if the app has no screen for its condition. */
function getQuestScreen(condition: string) {
  switch (condition) {
    case 'ON_TIME_QUINCENAS':
      return 'OnTimeQuincenasQuest';
    case 'TOTAL_PRINCIPAL_REPAID':
      return 'PrincipalRepaidQuest';
    default:
      return undefined;
  }
}

function QuestChallenge({task, color}: {task: QuestTask; color: string}) {
  const routeName = getQuestScreen(task.conditionType);
  return (
    <MultiplatformPressable
      accessibilityRole={routeName && 'button'}
      disabled={!routeName}
      onPress={() => routeName && navigate({routeName})}
      style={styles.challenge}
    >
      <ElevatedContainer customStyles={styles.card}>
        <Text style={textStyles.title}>{task.title}</Text>
        <View style={styles.row}>
          <OverUnderText over={task.completed} under={task.threshold} />
          {routeName && <Text style={[textStyles.bold, styles.link]}>{task.ctaLabel}</Text>}
        </View>
        <AccountProgressBar color={color} progress={task.progress} />
      </ElevatedContainer>
    </MultiplatformPressable>
  );
}

const styles = StyleSheet.create({
  subtitle: {marginTop: spacing.spacing1x},
  challenge: {marginTop: spacing.spacing2x},
  card: {gap: spacing.spacing1x},
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacing1x,
  },
  link: {color: readableBlue},
});
