import {memo, useRef, useState} from 'react';
import {type FlatList, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {useSelector} from 'react-redux';
import type {ReferralsV2ProgramInfo} from '#/api/types/referrals';
import {textStyles} from '#/components/text/textStyles';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {getReferralLinkInfo, getReferralsV2ProgramInfo} from '../actions';
import {TitledContainer} from '../components/TitledContainer';
import {ReferralLinkSection} from '../link/ReferralLinkSection';
import {ReferralsV2Reward} from '../rewards/ReferralsV2Reward';
import {useLeaveToAccount} from '../useLeaveToAccount';
import {useReferralMessages} from '../useReferralMessages';
import {ContactList} from './ContactList';
import {MissingPart} from './MissingPart';
import {NextReward, REWARD_HEIGHT} from './NextReward';
import {ReferralsV2Description} from './ReferralsV2Description';
import {SearchBar} from './SearchBar';
import {SentInvitations} from './SentInvitations';
import {useContactSearch} from './useContactSearch';
import {useReferralRequests} from './useReferralRequests';

const PAGE_SIZE = 20;
/** More contacts are added when the user has scrolled this close to the end of the list, in points. */
const END_DISTANCE = 100;

const LINK_HEIGHT = 116;
const INVITATIONS_HEIGHT = 230;
/** The heights of the programme's placeholders, from its title down. */
const PLACEHOLDER_HEIGHTS = [28, LINK_HEIGHT, REWARD_HEIGHT, INVITATIONS_HEIGHT];

/**
 * The screen for the second version of the referral programme: the rewards, the user's link, and the contacts
 * to invite.
 */
export function ReferralScreenV2() {
  const programme = useSelector(({referral}: RootState) => referral.programInfoV2);
  const link = useSelector(({referral}: RootState) => referral.referralLinkInfo);
  const details = programme?.referralsScreenDetails;
  const search = useContactSearch(PAGE_SIZE);
  const requestState = useReferralRequests([getReferralsV2ProgramInfo, getReferralLinkInfo]);
  const list = useRef<FlatList>(null);
  const [programmeHeight, setProgrammeHeight] = useState(0);
  const {height} = useWindowDimensions();
  useLeaveToAccount();
  useReferralMessages();

  return (
    <ContactList
      // Leaves space to scroll the search field to the top, even if there are few contacts.
      contentContainerStyle={{minHeight: programmeHeight + height}}
      header={
        <>
          <View
            onLayout={({nativeEvent}) => setProgrammeHeight(nativeEvent.layout.height)}
            style={styles.programme}
          >
            {programme ? (
              <>
                {details && <ReferralsV2Description referralLink={link} screenDetails={details} />}
                {link?.link ? <ReferralLinkSection linkInfo={link} /> : null}
                {!link && (
                  <MissingPart
                    {...requestState}
                    heights={[LINK_HEIGHT]}
                    message={translate('referral_link_missing')}
                  />
                )}
                <Programme programme={programme} />
              </>
            ) : (
              <MissingPart {...requestState} heights={PLACEHOLDER_HEIGHTS} record="programmeV2" />
            )}
          </View>
          <View style={styles.search}>
            <Text aria-level={2} role="heading" style={textStyles.title}>
              {details?.referralContactsTitle || translate('referral_contacts_titleV2')}
            </Text>
            <SearchBar
              // Scroll the search field to the top, so that the keyboard doesn't cover the results.
              onFocus={() => list.current?.scrollToOffset({offset: programmeHeight})}
              setSearch={search.setSearch}
            />
          </View>
        </>
      }
      onEndReachedThreshold={END_DISTANCE / height}
      ref={list}
      search={search}
    />
  );
}

type ProgrammeProps = {programme: ReferralsV2ProgramInfo};

const Programme = memo(function Programme({programme}: ProgrammeProps) {
  const {referralsScreenDetails: details, rewardsStackingInfo} = programme;
  const rewardsContainer = details?.rewardsContainer;
  const reward = rewardsContainer?.nextRewards?.[0];
  return (
    <>
      <NextReward
        fallback={
          rewardsContainer &&
          reward && (
            <TitledContainer
              cta={rewardsContainer.seeMoreCta}
              title={rewardsContainer.containerHeader}
            >
              <ReferralsV2Reward reward={reward} />
            </TitledContainer>
          )
        }
        rewards={rewardsStackingInfo?.rewards}
        title={rewardsStackingInfo?.header ?? ''}
      />
      <SentInvitations container={details?.sentInvitationsContainer} />
    </>
  );
});

const styles = StyleSheet.create({
  programme: {gap: spacing.spacing2x, padding: spacing.gutter, paddingBottom: spacing.spacing1x},
  search: {gap: spacing.spacing1x, padding: spacing.gutter, paddingBottom: spacing.spacing1x},
});
