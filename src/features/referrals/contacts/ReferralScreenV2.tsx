import {memo, useRef, useState} from 'react';
import {type FlatList, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {ReferralsV2ProgramInfo} from '#/api/types/referrals';
import {MissingPart} from '#/components/messages/MissingPart';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {textStyles} from '#/components/text/textStyles';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {GiftIllustration} from '#/svg/illustrations/GiftIllustration';
import {spacing} from '#/theme/theme';
import {getDeviceContacts, getReferralLinkInfo, getReferralsV2ProgramInfo} from '../actions';
import {TitledContainer} from '../components/TitledContainer';
import {ReferralLinkSection} from '../link/ReferralLinkSection';
import {ReferralsV2Reward} from '../rewards/ReferralsV2Reward';
import {useLeaveToAccount} from '../useLeaveToAccount';
import {useReferralMessages} from '../useReferralMessages';
import {ContactList} from './ContactList';
import {NextReward, REWARD_HEIGHT} from './NextReward';
import {ReferralsV2Description} from './ReferralsV2Description';
import {SearchBar} from './SearchBar';
import {SentInvitations} from './SentInvitations';
import {useContactSearch} from './useContactSearch';

const PAGE_SIZE = 20;
/** More contacts are added when the user has scrolled this close to the end of the list, in points. */
const END_DISTANCE = 100;

const LINK_HEIGHT = 116;
const INVITATIONS_HEIGHT = 230;

/**
 * The screen for the second version of the referral programme: the rewards, the user's link, and the contacts
 * to invite.
 */
export function ReferralScreenV2() {
  const programme = useSelector(({referral}: RootState) => referral.programInfoV2);
  const link = useSelector(({referral}: RootState) => referral.referralLinkInfo);
  const details = programme?.referralsScreenDetails;
  const search = useContactSearch(PAGE_SIZE);
  const dispatch = useDispatch();
  const list = useRef<FlatList>(null);
  const [programmeHeight, setProgrammeHeight] = useState(0);
  const {height} = useWindowDimensions();
  useLeaveToAccount();
  useReferralMessages();

  function load() {
    dispatch(getReferralsV2ProgramInfo());
    dispatch(getReferralLinkInfo());
    dispatch(getDeviceContacts({firstContactsFetch: false}));
  }
  useOnOpening(load);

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
            {details ? (
              <ReferralsV2Description referralLink={link} screenDetails={details} />
            ) : (
              <View style={styles.title} />
            )}
            {link?.link ? <ReferralLinkSection linkInfo={link} /> : null}
            {programme && !link && (
              <MissingPart heights={[LINK_HEIGHT]} onRetry={load} record="referralLink" />
            )}
            {programme ? (
              <Programme programme={programme} />
            ) : (
              <MissingPart
                // If the link is missing too, one notice is enough.
                heights={[...(link ? [] : [LINK_HEIGHT]), REWARD_HEIGHT, INVITATIONS_HEIGHT]}
                onRetry={load}
                record="programmeV2"
              >
                <GiftIllustration height={128} width={160} />
              </MissingPart>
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
  title: {height: 28},
  search: {gap: spacing.spacing1x, padding: spacing.gutter, paddingBottom: spacing.spacing1x},
});
