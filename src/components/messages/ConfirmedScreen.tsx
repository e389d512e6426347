import {useSuccessHaptic} from '#/components/screens/useSuccessHaptic';
import {ConfirmationIllustration} from '#/svg/illustrations/ConfirmationIllustration';
import {colors} from '#/theme/theme';
import {FullScreenMessage, type FullScreenMessageProps} from './FullScreenMessage';

export function ConfirmedScreen(props: FullScreenMessageProps) {
  useSuccessHaptic();
  return (
    <FullScreenMessage icon={<ConfirmationIllustration color={colors.primary} />} {...props} />
  );
}
