import {QuestScreen} from './QuestScreen';

export const PrincipalRepaidQuestScreen = () => (
  <QuestScreen condition="TOTAL_PRINCIPAL_REPAID" icon="Invoice" />
);
