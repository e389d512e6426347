/** How far somebody has come as a member; "VIP_PLUS" is a ZUZ Evuz subscriber. */
export type UserStatus = 'VIP' | 'QUEST' | 'DEFAULT' | 'VIP_PLUS';

/** What the back end offers to do with a ZUZ Evuz subscription. */
export type VipPlusSubscriptionActions =
  | 'UPGRADE_TO_VIP'
  | 'CREATE_NEW_SUBSCRIPTION'
  | 'DISABLE_AUTO_RENEW'
  | 'ENABLE_AUTO_RENEW';
