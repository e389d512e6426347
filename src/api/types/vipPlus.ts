import type {DeviceStateReport} from '#/api/types/deviceState';
import type {LabelledText} from '#/api/types/money';

/** The offer to subscribe to VIP Plus. */
export interface VipPlusContainer {
  title: string;
  description: string;
  actionLabel: string;
  /** The `type` of the `ServerAction` that the button runs. */
  actionType: string;
  benefitsContainer?: {
    header: string;
    title: string;
    benefits: {title: string; isOnlyVipPlus: boolean}[];
    actionLabel: string;
  } | null;
}

export type VipPlusSubscriptionActions =
  'UPGRADE_TO_VIP' | 'CREATE_NEW_SUBSCRIPTION' | 'DISABLE_AUTO_RENEW' | 'ENABLE_AUTO_RENEW';

/** The user's subscription to VIP Plus. */
export interface VipPlusDetails {
  status: LabelledText;
  startDate: LabelledText;
  expiryDate: LabelledText;
  actions?: VipPlusSubscriptionActions[] | null;
  loanUuid: string;
}

export interface VipPlusLoanRequest {
  /** Identifies the request. The app generates a new uuid for each one. */
  loanSessionUuid: string;
  deviceStateRequest: DeviceStateReport | null;
}

export interface VipPlusConfirmation {
  title: string;
  subtitle: string;
}
