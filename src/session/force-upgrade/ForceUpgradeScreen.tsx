import {useSelector} from 'react-redux';
import {FullScreenMessage} from '#/components/messages/FullScreenMessage';
import {InvalidApplicationStateError} from '#/core/invalidApplicationState';
import type {RootState} from '#/core/state';
import {UpgradeIllustration} from '#/svg/illustrations/UpgradeIllustration';
import {openStoreUrl} from './openStoreUrl';

export function ForceUpgradeScreen() {
  const content = useSelector(({forceUpgrade}: RootState) => forceUpgrade.content);
  if (!content) {
    throw new InvalidApplicationStateError(
      'Force upgrade required but force upgrade content not set',
    );
  }
  return (
    <FullScreenMessage
      icon={<UpgradeIllustration />}
      title={content.message}
      buttonText={content.cta}
      onButtonPress={() => openStoreUrl(content.updateUri)}
    />
  );
}
