import {useSuccess} from '#/components/screens/useSuccess';
import {ConfirmationIllustration} from '#/svg/illustrations/ConfirmationIllustration';
import {FullScreenMessage, type FullScreenMessageProps} from './FullScreenMessage';

export function ConfirmedScreen(props: FullScreenMessageProps) {
  useSuccess(props.title, props.subtitle);
  return <FullScreenMessage icon={<ConfirmationIllustration />} {...props} />;
}
