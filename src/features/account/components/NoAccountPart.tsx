import {EmptyScreen} from '#/components/screens/EmptyScreen';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';

/** Fills a screen about something that the user's account doesn't include. */
export const NoAccountPart = () => (
  <EmptyScreen
    actionText={translate('account_title')}
    onAction={() => navigate({routeName: 'Account'})}
    title={translate('account_part_none')}
  />
);
