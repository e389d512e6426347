import type {
  IdentityVerificationStatus,
  UserVerificationStatus,
} from '#/api/types/identityVerification';
import {sendWhatsAppMessageOrEmail} from '#/components/buttons/contactSupport';
import {leaveFor} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import type {IconName} from '#/svg/Icon';
import {colors, customColors} from '#/theme/theme';

/** How the app presents the result of a verification, and what the user can do next. */
export interface Verdict {
  title: string;
  subtitle: string;
  /** The main button. If missing, the screen only has the button that leads home. */
  action?: {text: string; onPress: () => void};
  exitText: string;
  ring?: {color: string; icon: IconName};
}

const startAgain = () => leaveFor('InterventionEntry', {screen: 'INEVerifyIntervention'});

const rejected: Verdict = {
  title: translate('id_verification_rejected_title'),
  subtitle: translate('id_verification_rejected_subtitle'),
  action: {text: translate('id_verification_try_again_cta'), onPress: startAgain},
  exitText: translate('id_verification_try_later_cta'),
  ring: {color: customColors.tavuWarning, icon: 'close'},
};

const underReview: Verdict = {
  title: translate('id_verification_fraud_rejected_title'),
  subtitle: translate('id_verification_fraud_rejected_subtitle'),
  action: {
    text: translate('kyc_contact_support'),
    onPress: () => sendWhatsAppMessageOrEmail(),
  },
  exitText: translate('id_verification_try_later_cta'),
};

const verdicts: Record<IdentityVerificationStatus, Verdict> = {
  REJECTED: rejected,
  DOCUMENT_MISMATCH_STATUS: rejected,
  EXPIRED: {
    ...rejected,
    subtitle: translate('id_verification_expired_subtitle'),
    action: {text: translate('ui_try_again'), onPress: startAgain},
  },
  VERIFIED: {
    title: translate('id_verification_approved_title'),
    subtitle: translate('id_verification_approved_subtitle'),
    exitText: translate('id_verification_exit_button_cta'),
    ring: {color: colors.surface, icon: 'check'},
  },
  REVIEW_NEEDED: underReview,
  FRAUD_REVIEW: underReview,
};

/** Returns undefined while the verification has no result. */
export const getVerificationActionProps = (
  status: UserVerificationStatus['verificationStatus'],
): Verdict | undefined => (status ? verdicts[status] : undefined);
