import {QuestScreen} from './QuestScreen';

export const OnTimeQuincenasQuestScreen = () => (
  <QuestScreen condition="ON_TIME_QUINCENAS" icon="Timer" />
);
