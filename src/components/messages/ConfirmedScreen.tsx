import {ConfirmationIllustration} from '#/svg/illustrations/ConfirmationIllustration';
import {FullScreenMessage, type FullScreenMessageProps} from './FullScreenMessage';

export const ConfirmedScreen = (props: FullScreenMessageProps) => (
  <FullScreenMessage icon={<ConfirmationIllustration />} {...props} />
);
