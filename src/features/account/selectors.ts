import type {RootState} from '#/core/state';
import {loadingAppTheme} from '#/theme/theme';

/** Returns the user's theme, or the default theme until the user's has loaded. */
export const getAppTheme = ({bootstrap}: RootState) =>
  bootstrap.payload?.appTheme ?? loadingAppTheme;

export const getStreakDetails = ({account}: RootState) => account.details?.streakDetails;
export const getQuest = ({account}: RootState) => account.statusDetails?.quest;
export const getVip = ({account}: RootState) => account.statusDetails?.vip;

/** The offer to subscribe to VIP Plus. */
export const getVipPlusContainer = ({vipPlus}: RootState) => vipPlus.container;
/** The user's VIP Plus subscription. */
export const getVipPlusDetails = ({bootstrap}: RootState) => bootstrap.payload?.vipPlusDetails;
