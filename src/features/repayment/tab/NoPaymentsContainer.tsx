import {EmptyState} from '#/components/messages/EmptyState';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {CalendarIllustration} from '#/svg/illustrations/CalendarIllustration';

export function NoPaymentsContainer({type}: {type: 'upcoming' | 'past'}) {
  const drawing = <CalendarIllustration height={96} width={120} />;
  return type === 'upcoming' ? (
    <EmptyState
      actionText={translate('repayment_empty_payments_go_home')}
      description={translate('repayment_no_upcoming_payments_description')}
      drawing={drawing}
      onAction={() => navigate({routeName: 'Home', params: {screen: 'Home'}})}
      title={translate('repayment_no_upcoming_payments')}
    />
  ) : (
    <EmptyState
      description={translate('repayment_no_past_payments_description')}
      drawing={drawing}
      title={translate('repayment_no_past_payments')}
    />
  );
}
