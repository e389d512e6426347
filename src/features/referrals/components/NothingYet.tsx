import {StyleSheet} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';
import {EmptyState} from '#/components/messages/EmptyState';
import {ActionComponent} from '#/components/serverActions';
import {translate} from '#/localisation/i18n';
import {GiftIllustration} from '#/svg/illustrations/GiftIllustration';
import {colors} from '#/theme/theme';
import {getHasContacts, getHasReferralsV2} from '../selectors';

/** Fills a screen of somebody who has yet to invite friends. */
export function NothingYet({title}: {title: string}) {
  const alreadyHasContacts = useSelector(getHasContacts);
  const hasReferralsV2 = useSelector(getHasReferralsV2);
  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.screen}>
      <ActionComponent
        action={{type: 'GO_TO_REFERRALS'}}
        alreadyHasContacts={alreadyHasContacts}
        hasReferralsV2={hasReferralsV2}
      >
        {onPress => (
          <EmptyState
            actionText={translate('referrals_banner_cta')}
            description={translate('referrals_banner_description')}
            drawing={<GiftIllustration height={128} width={160} />}
            onAction={onPress}
            title={title}
          />
        )}
      </ActionComponent>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', backgroundColor: colors.background},
});
