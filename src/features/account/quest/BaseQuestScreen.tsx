import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import type {QuestCheckpoint, QuestTask} from '#/api/types/account';
import {TimelineRow, TimelineRowCheckType} from '#/components/checkout/TimelineRow';
import type {ScreenToast} from '#/components/messages/toastMessage';
import {ViewWithToast} from '#/components/messages/ViewWithToast';
import {spacing} from '#/theme/theme';
import {AccountScreenDivider} from '../components/AccountScreenDivider';
import {AccountScreenSectionTitle} from '../components/AccountScreenSectionTitle';
import {type QuestIcon, QuestScreenHeader} from './QuestScreenHeader';

const TOAST_DELAY_MS = 5000;

type BaseQuestScreenProps = {quincenaTaskDetails: QuestTask; icon: QuestIcon};

const isMet = (checkpoint?: QuestCheckpoint) => checkpoint?.status === 'SUCCESS';

/** Returns the mark of a fortnight. If no payments were due, the mark is neutral. */
function getMark({status}: QuestCheckpoint): TimelineRowCheckType {
  if (status === 'SUCCESS') {
    return TimelineRowCheckType.CHECK;
  }
  return status === 'ON_TIME_QUINCENA_NOTHING_DUE'
    ? TimelineRowCheckType.UNCHECK
    : TimelineRowCheckType.ALERT;
}

/** The screen of a VIP task, with the checkpoints that the user has met or missed. */
export function BaseQuestScreen({quincenaTaskDetails, icon}: BaseQuestScreenProps) {
  const {title, subtitle, containerTitle, completed, threshold, progress, breakdown} =
    quincenaTaskDetails;
  const [toast, setToast] = useState<ScreenToast>();

  const explain = (message: string) =>
    setToast({type: 'warning', toastMessage: {message, count: 1}});
  return (
    <ViewWithToast toast={toast} toastCustomDelay={TOAST_DELAY_MS}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <QuestScreenHeader
          completed={progress >= 1}
          containerOver={completed}
          containerTitle={containerTitle}
          containerUnder={threshold}
          icon={icon}
          subtitle={subtitle}
          title={title}
        />
        {breakdown.breakdown.length > 0 && (
          <>
            <AccountScreenDivider />
            <View style={styles.title}>
              <AccountScreenSectionTitle title={breakdown.title} />
            </View>
          </>
        )}
        {breakdown.breakdown.map((checkpoint, index, checkpoints) => {
          const {date, value, label} = checkpoint;
          return (
            <TimelineRow
              check={getMark(checkpoint)}
              // biome-ignore lint/suspicious/noArrayIndexKey: a checkpoint has no identity
              key={index}
              leftTitle={date.label}
              leftValue={date.value}
              onClick={label && !isMet(checkpoint) ? () => explain(label) : undefined}
              rightTitle={value.label}
              rightValue={value.value}
              showConnector={isMet(checkpoint) && isMet(checkpoints[index + 1])}
              valueKey={`${index}`}
            />
          );
        })}
      </ScrollView>
    </ViewWithToast>
  );
}

const styles = StyleSheet.create({
  content: {padding: spacing.gutter},
  title: {marginTop: spacing.spacing2x, marginBottom: spacing.spacing1x},
});
