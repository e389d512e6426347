import {EmptyState} from '#/components/messages/EmptyState';
import {isRouteOpen, navigate, useHasRoute} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {FriendsIllustration} from '#/svg/illustrations/FriendsIllustration';
import {accessTexts} from './accessTexts';

/** The address book is empty or hasn't been read yet, since a link can open the list. */
export function NoContacts() {
  const canAsk = useHasRoute('ContactPermissions') && !isRouteOpen('ContactPermissions');
  return (
    <EmptyState
      actionText={translate(accessTexts.accept)}
      drawing={<FriendsIllustration height={128} width={160} />}
      onAction={canAsk ? () => navigate({routeName: 'ContactPermissions'}) : undefined}
      title={translate('referral_contacts_none')}
    />
  );
}
