import {EmptyState} from '#/components/messages/EmptyState';
import {isRouteOpen, navigate, useHasRoute} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {FriendsIllustration} from '#/svg/illustrations/FriendsIllustration';
import {accessTexts} from './accessTexts';

/** The address book is empty or hasn't been read yet, since a link can open the list. */
export function NoContacts({pickMore}: {pickMore?: () => void}) {
  const canAsk = useHasRoute('ContactPermissions') && !isRouteOpen('ContactPermissions');
  const ask = canAsk ? () => navigate({routeName: 'ContactPermissions'}) : undefined;
  return (
    <EmptyState
      actionText={translate(pickMore ? 'contact_pick' : accessTexts.accept)}
      drawing={<FriendsIllustration height={128} width={160} />}
      onAction={pickMore ?? ask}
      title={translate('referral_contacts_none')}
    />
  );
}
