import {useNavigation} from '@react-navigation/native';
import {EmptyState} from '#/components/messages/EmptyState';
import {isRouteOpen, navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {FriendsIllustration} from '#/svg/illustrations/FriendsIllustration';

/**
 * Shown if the list of contacts is empty. If a link has opened the list, the address book may not have been
 * read yet.
 */
export function NoContacts({pickMore}: {pickMore?: () => void}) {
  // Users on the waitlist don't have this route.
  const canRequest =
    useNavigation().getState()?.routeNames.includes('ContactPermissions') &&
    !isRouteOpen('ContactPermissions');
  const openPermissionScreen = canRequest
    ? () => navigate({routeName: 'ContactPermissions'})
    : undefined;
  return (
    <EmptyState
      actionText={translate(pickMore ? 'contact_pick' : 'contact_permission_cta')}
      description={pickMore && translate('contact_pick_description')}
      drawing={<FriendsIllustration height={128} width={160} />}
      onAction={pickMore ?? openPermissionScreen}
      title={translate('referral_contacts_none')}
    />
  );
}
