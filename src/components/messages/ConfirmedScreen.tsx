import {useSuccessHaptic} from '#/components/screens/useSuccessHaptic';
import {useTellUnread} from '#/components/screens/useTellUnread';
import {ConfirmationIllustration} from '#/svg/illustrations/ConfirmationIllustration';
import {FullScreenMessage, type FullScreenMessageProps} from './FullScreenMessage';

export function ConfirmedScreen(props: FullScreenMessageProps) {
  useSuccessHaptic();
  useTellUnread(props.title, props.subtitle);
  return <FullScreenMessage icon={<ConfirmationIllustration />} {...props} />;
}
