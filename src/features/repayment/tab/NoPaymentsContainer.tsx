import {EmptyState} from '#/components/messages/EmptyState';
import {translate} from '#/localisation/i18n';
import {CalendarIllustration} from '#/svg/illustrations/CalendarIllustration';

export const NoPaymentsContainer = ({type}: {type: 'upcoming' | 'past'}) => (
  <EmptyState
    drawing={<CalendarIllustration height={96} width={120} />}
    title={translate(
      type === 'upcoming' ? 'repayment_no_upcoming_payments' : 'repayment_no_past_payments',
    )}
  />
);
