import {TransitionPresets} from '@react-navigation/stack';
import {getOTTStackHeaderRight, type Route, titled} from '#/components/headers/screenOptions';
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
  titled('OnTimeQuincenasQuest', 'account_quest_screen_header', () => OnTimeQuincenasQuestScreen),
  titled('PrincipalRepaidQuest', 'account_quest_screen_header', () => PrincipalRepaidQuestScreen),
  titled('QuestVipBenefits', 'account_vip_benefits_screen_header', () => QuestVipBenefitsScreen),
  titled('VipBenefits', 'account_vip_benefits_screen_header', () => VipBenefitsScreen),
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
