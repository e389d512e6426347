import {EmptyScreen} from '#/components/screens/EmptyScreen';
import {ActionComponent} from '#/components/serverActions';
import {translate} from '#/localisation/i18n';
import {GiftIllustration} from '#/svg/illustrations/GiftIllustration';

/** Shown if the back end has sent no invitations or rewards. The user may still have some. */
export function NothingYet() {
  return (
    <ActionComponent action={{type: 'GO_TO_REFERRALS'}}>
      {onPress => (
        <EmptyScreen
          actionText={translate('referrals_banner_cta')}
          description={translate('referrals_banner_description')}
          drawing={<GiftIllustration height={128} width={160} />}
          onAction={onPress}
          title={translate('nothing_here')}
        />
      )}
    </ActionComponent>
  );
}
