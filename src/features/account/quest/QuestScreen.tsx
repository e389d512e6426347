import {useSelector} from 'react-redux';
import type {Condition} from '#/api/types/account';
import {AccountPart} from '../components/AccountPart';
import {getQuest} from '../selectors';
import {BaseQuestScreen} from './BaseQuestScreen';
import type {QuestIcon} from './QuestScreenHeader';

type QuestScreenProps = {condition: Condition; icon: QuestIcon};

/** The screen of the first VIP task whose type is `condition`. */
export function QuestScreen({condition, icon}: QuestScreenProps) {
  const tasks = useSelector(getQuest)?.taskContainers;
  return (
    <AccountPart
      part={tasks?.find(({conditionType}) => conditionType === condition)}
      record="statusDetails"
    >
      {task => <BaseQuestScreen icon={icon} quincenaTaskDetails={task} />}
    </AccountPart>
  );
}
