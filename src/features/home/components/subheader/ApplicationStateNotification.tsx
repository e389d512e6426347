import type {BootstrapPayload} from '#/api/types/bootstrap';
import {NoticeCard} from '#/components/cards/NoticeCard';
import {customColors} from '#/theme/theme';

type ApplicationStateNotificationProps = {
  applicationState: NonNullable<BootstrapPayload['applicationState']>;
};

export function ApplicationStateNotification({
  applicationState,
}: ApplicationStateNotificationProps) {
  const {description = '', isRejected} = applicationState;
  return (
    <NoticeCard
      backgroundColor={isRejected ? customColors.tavuWarning : customColors.tavuBlue}
      notice={{...applicationState, actionPayload: description}}
    />
  );
}
