import {useSuccessHaptic} from '#/components/screens/useSuccessHaptic';
import {useTellUnread} from '#/components/screens/useTellUnread';
import {ConfirmationIllustration} from '#/svg/illustrations/ConfirmationIllustration';
import {colors} from '#/theme/theme';
import {FullScreenMessage, type FullScreenMessageProps} from './FullScreenMessage';

export function ConfirmedScreen(props: FullScreenMessageProps) {
  useSuccessHaptic();
  useTellUnread(props.title, props.subtitle);
  return (
    <FullScreenMessage icon={<ConfirmationIllustration color={colors.primary} />} {...props} />
  );
}
