import {EmptyScreen} from '#/components/screens/EmptyScreen';
import {ActionComponent} from '#/components/serverActions';
import {translate} from '#/localisation/i18n';
import {GiftIllustration} from '#/svg/illustrations/GiftIllustration';

/** A full screen for users who haven't invited any friends yet. */
export function NothingYet({title}: {title: string}) {
  return (
    <ActionComponent action={{type: 'GO_TO_REFERRALS'}}>
      {onPress => (
        <EmptyScreen
          actionText={translate('referrals_banner_cta')}
          description={translate('referrals_banner_description')}
          drawing={<GiftIllustration height={128} width={160} />}
          onAction={onPress}
          title={title}
        />
      )}
    </ActionComponent>
  );
}
