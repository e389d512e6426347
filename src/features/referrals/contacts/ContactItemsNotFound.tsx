import {EmptyState} from '#/components/messages/EmptyState';
import {translate} from '#/localisation/i18n';

export const ContactItemsNotFound = ({searchQuery}: {searchQuery: string}) => (
  <EmptyState
    description={translate('refarral_no_contacts_found_description')}
    isAnnounced
    title={translate('referral_no_contacts_found', {searchQuery})}
  />
);
