import {useSelector} from 'react-redux';
import {EmptyScreen} from '#/components/screens/EmptyScreen';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {getVipPlusDetails} from '../../selectors';

/** Fills a VIP Plus screen that has nothing to show. Its button opens the user's subscription or account. */
export function MembershipNotice({title}: {title: string}) {
  const hasSubscription = Boolean(useSelector(getVipPlusDetails));
  return (
    <EmptyScreen
      actionText={translate(hasSubscription ? 'account_settings_vip_plus' : 'account_title')}
      onAction={() => navigate({routeName: hasSubscription ? 'VipPlusSettings' : 'Account'})}
      title={title}
    />
  );
}
