import {TransitionPresets} from '@react-navigation/stack';
import {getOTTStackHeaderRight, type Route, route} from '#/components/headers/screenOptions';
import {StreaksSettingsScreen} from '../streaks/StreaksSettingsScreen';
import {OnTimeQuincenasQuestScreen} from './OnTimeQuincenasQuestScreen';
import {PrincipalRepaidQuestScreen} from './PrincipalRepaidQuestScreen';
import {QuestVipBenefitsScreen} from './QuestVipBenefitsScreen';
import {VipBenefitsScreen} from './VipBenefitsScreen';

declare module '#/core/navigation' {
  interface RouteParams {
    OnTimeQuincenasQuest: undefined;
    PrincipalRepaidQuest: undefined;
    QuestVipBenefits: undefined;
    VipBenefits: undefined;
    StreakMilestones: undefined;
  }
}

export const questRoutes: Route[] = [
  route('OnTimeQuincenasQuest', () => OnTimeQuincenasQuestScreen, 'account_quest_screen_header'),
  route('PrincipalRepaidQuest', () => PrincipalRepaidQuestScreen, 'account_quest_screen_header'),
  route('QuestVipBenefits', () => QuestVipBenefitsScreen, 'account_vip_benefits_screen_header'),
  route('VipBenefits', () => VipBenefitsScreen, 'account_vip_benefits_screen_header'),
  {
    name: 'StreakMilestones',
    getComponent: () => StreaksSettingsScreen,
    options: ({navigation}) => ({
      ...TransitionPresets.ModalSlideFromBottomIOS,
      title: '',
      headerLeft: () => null,
      headerRight: getOTTStackHeaderRight(navigation),
    }),
  },
];
