import {useSelector} from 'react-redux';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {getReferralsProgramInfo} from '../actions';
import {useLeaveToAccount} from '../useLeaveToAccount';
import {ContactListScreen} from './ContactListScreen';
import {NextReward, REWARD_HEIGHT} from './NextReward';
import {RewardComponent} from './RewardComponent';

/**
 * The screen for the first version of the referral programme: the next reward, and the contacts to invite.
 */
export function ReferralScreen() {
  const programme = useSelector(({referral}: RootState) => referral.programInfo);
  useLeaveToAccount();
  return (
    <ContactListScreen
      heights={[REWARD_HEIGHT]}
      record="programme"
      request={getReferralsProgramInfo}
    >
      {isSearching =>
        programme && (
          <NextReward
            fallback={
              !isSearching && <RewardComponent screenDetails={programme.referralsScreenDetails} />
            }
            rewards={programme.rewardsStackingInfo?.rewards}
            title={translate('referral_v2.account_screen_reward.header')}
          />
        )
      }
    </ContactListScreen>
  );
}
