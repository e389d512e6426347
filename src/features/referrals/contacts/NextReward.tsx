import type {ReactNode} from 'react';
import type {StackedReward} from '#/api/types/referrals';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {TitledContainer} from '../components/TitledContainer';
import {ReferralsV2Reward} from '../rewards/ReferralsV2Reward';

type NextRewardProps = {
  title: string;
  rewards?: StackedReward[] | null;
  /** The content that is shown if the programme has no list of rewards. */
  fallback: ReactNode;
};

/** The height of a reward whose condition takes two lines. */
export const REWARD_HEIGHT = 153;

const openRewards = () => navigate({routeName: 'ReferralsRewards'});

/**
 * The first reward that the user hasn't earned yet. If the user has earned all of them, the first one in the
 * list.
 */
export function NextReward({title, rewards, fallback}: NextRewardProps) {
  const next = rewards?.find(({futureListItem}) => !futureListItem.consumed) ?? rewards?.[0];
  if (!next) {
    return fallback;
  }
  return next.card ? (
    <TitledContainer
      cta={openRewards}
      ctaLabel={translate('referrals_reward.see_more')}
      title={title}
    >
      <ReferralsV2Reward cta={openRewards} reward={next.card} />
    </TitledContainer>
  ) : null;
}
