import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';
import {ScrollGradientContainer} from '#/components/headers/ScrollGradientContainer';
import {getRowsHeight, PlaceholderRows} from '#/components/messages/PlaceholderRows';
import {RetryNotice} from '#/components/messages/RetryNotice';
import type {RootState} from '#/core/state';
import {useFailure} from '#/core/useIsFetching';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {getAppTheme, getVipPlusContainer} from '../selectors';
import {CreditSection} from './CreditSection';
import {getIcons} from './getIcons';
import {IncreaseCreditSection} from './IncreaseCreditSection';
import {QuestSection} from './QuestSection';
import {ReferralsSection} from './ReferralsSection';
import {useAccountRecords} from './useAccountRecords';
import {VipPlusSection} from './VipPlusSection';
import {VipSection} from './VipSection';

// The heights of the placeholders for a section: its title, and the cards below it.
const CREDIT_HEIGHTS = [24, 171];
const TASK_HEIGHTS = [24, 77, 77, 77];

/** A no-break space. It keeps the height of a line while the text is loading, so that nothing shifts. */
const EMPTY_LINE = '\u00A0';

/** The account tab: the user's credit, the tasks that raise it, referrals and VIP. */
export function TavuAccountScreen() {
  const fetchRecords = useAccountRecords();
  const {details, statusDetails} = useSelector(({account}: RootState) => account);
  const detailsFailure = useFailure('accountDetails');
  const statusFailure = useFailure('statusDetails');
  const payload = useSelector(({bootstrap}: RootState) => bootstrap.payload);
  const vipPlusOffer = useSelector(getVipPlusContainer);
  const appTheme = useSelector(getAppTheme);

  // If both records fail to load, a single notice is shown, above the first part that is missing.
  const failure = details ? !statusDetails && statusFailure : detailsFailure;
  const notice = failure && (
    <RetryNotice
      {...failure}
      minHeight={details ? undefined : getRowsHeight(CREDIT_HEIGHTS)}
      onRetry={fetchRecords}
    />
  );

  const {creditContainer, creditIncreaseContainers} = details ?? {};
  const {quest, vip} = statusDetails ?? {};
  return (
    <ScrollGradientContainer
      appTheme={appTheme}
      customStyle={styles.sheet}
      header={translate('account_title')}
      hideTavuLogo
      icons={getIcons(!!details?.appThemes, !!payload)}
      isAwaitingStreak={!details && !!payload?.hasStreaks}
      mainText={details?.userDisplayName ?? EMPTY_LINE}
      streakDetails={details?.streakDetails}
      subtext={details?.memberSince ?? EMPTY_LINE}
    >
      {!details && (notice || <PlaceholderRows heights={CREDIT_HEIGHTS} />)}
      {creditContainer && <CreditSection appTheme={appTheme} creditContainer={creditContainer} />}
      <ReferralsSection appTheme={appTheme} />
      {!details && !failure ? (
        <PlaceholderRows heights={TASK_HEIGHTS} />
      ) : (
        <>
          {!!creditIncreaseContainers?.length && (
            <IncreaseCreditSection appTheme={appTheme} tasks={creditIncreaseContainers} />
          )}
          {vipPlusOffer && <VipPlusSection offer={vipPlusOffer} />}
          {details && notice}
          {(quest || vip) && (
            <View style={styles.status}>
              {quest && <QuestSection appTheme={appTheme} questDetails={quest} />}
              {vip && (
                <VipSection appTheme={appTheme} status={payload?.userStatus} vipDetails={vip} />
              )}
            </View>
          )}
        </>
      )}
    </ScrollGradientContainer>
  );
}

const styles = StyleSheet.create({
  sheet: {gap: spacing.spacing3x, padding: spacing.gutter, paddingBottom: spacing.spacing4x},
  // Removes the gap above the VIP sections, because each begins with a divider that has its own margin.
  status: {marginTop: -spacing.spacing3x},
});
