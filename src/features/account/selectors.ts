import type {RootState} from '#/core/state';
import {loadingAppTheme} from '#/theme/theme';

/** The colours of the signed-in app: those that the person has chosen, once they are known. */
export const getAppTheme = ({bootstrap}: RootState) =>
  bootstrap.payload?.appTheme ?? loadingAppTheme;

export const getStreakDetails = ({account}: RootState) => account.details?.streakDetails;
export const getQuest = ({account}: RootState) => account.statusDetails?.quest;
export const getVip = ({account}: RootState) => account.statusDetails?.vip;

/** The offer to subscribe. */
export const getVipPlusContainer = ({vipPlus}: RootState) => vipPlus.container;
/** The person's own subscription. */
export const getVipPlusDetails = ({bootstrap}: RootState) => bootstrap.payload?.vipPlusDetails;
