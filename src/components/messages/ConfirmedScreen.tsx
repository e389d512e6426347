import {useSuccessFeedback} from '#/components/screens/useSuccessFeedback';
import {ConfirmationIllustration} from '#/svg/illustrations/ConfirmationIllustration';
import {FullScreenMessage, type FullScreenMessageProps} from './FullScreenMessage';

export function ConfirmedScreen(props: FullScreenMessageProps) {
  useSuccessFeedback(props.title, props.subtitle);
  return <FullScreenMessage icon={<ConfirmationIllustration />} {...props} />;
}
