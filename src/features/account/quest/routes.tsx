import {TransitionPresets} from '@react-navigation/stack';
import {
  getOTTStackHeaderRight,
  maybeGetHeaderWithName,
  type Route,
} from '#/components/headers/screenOptions';
import {translate} from '#/localisation/i18n';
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
  {
    name: 'OnTimeQuincenasQuest',
    getComponent: () => OnTimeQuincenasQuestScreen,
    options: maybeGetHeaderWithName(translate('account_quest_screen_header')),
  },
  {
    name: 'PrincipalRepaidQuest',
    getComponent: () => PrincipalRepaidQuestScreen,
    options: maybeGetHeaderWithName(translate('account_quest_screen_header')),
  },
  {
    name: 'QuestVipBenefits',
    getComponent: () => QuestVipBenefitsScreen,
    options: maybeGetHeaderWithName(translate('account_vip_benefits_screen_header')),
  },
  {
    name: 'VipBenefits',
    getComponent: () => VipBenefitsScreen,
    options: maybeGetHeaderWithName(translate('account_vip_benefits_screen_header')),
  },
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
