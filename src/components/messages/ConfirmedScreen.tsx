import {useEffect} from 'react';
import {playHaptic} from '#/platform/playHaptic';
import {ConfirmationIllustration} from '#/svg/illustrations/ConfirmationIllustration';
import {colors} from '#/theme/theme';
import {FullScreenMessage, type FullScreenMessageProps} from './FullScreenMessage';

export function ConfirmedScreen(props: FullScreenMessageProps) {
  useEffect(() => playHaptic('success'), []);
  return (
    <FullScreenMessage icon={<ConfirmationIllustration color={colors.primary} />} {...props} />
  );
}
