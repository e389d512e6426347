import {useState} from 'react';
import {Keyboard, Text} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {CashRewardInfo} from '#/api/types/referrals';
import {ExplainedButton} from '#/components/buttons/ExplainedButton';
import {BreakdownRow} from '#/components/checkout/BreakdownRow';
import {CheckoutStepContainer} from '#/components/checkout/CheckoutStepContainer';
import {ClabeStep} from '#/components/checkout/ClabeStep';
import {PromotionBanners} from '#/components/messages/PromotionBanners';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {useOnOpening} from '#/components/screens/useOnOpening';
import {textStyles} from '#/components/text/textStyles';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {PriceFormatter} from '#/localisation/money';
import {customColors} from '#/theme/theme';
import {NothingYet} from '../components/NothingYet';
import {ProgrammeLoader} from '../components/ProgrammeLoader';
import {TitledContainer} from '../components/TitledContainer';
import {getCashReward} from '../selectors';
import {clearErrorMessage, clearRewardSucceeded, withdrawReward} from './actions';

const CLABE_LENGTH = 18;

/** The form that withdraws the user's cash reward to a bank account. */
export function CashRewardScreen() {
  const dispatch = useDispatch();
  useOnOpening(() => {
    dispatch(clearRewardSucceeded());
    dispatch(clearErrorMessage());
  });
  return (
    <ProgrammeLoader>
      <CashReward />
    </ProgrammeLoader>
  );
}

function CashReward() {
  const reward = useSelector(getCashReward);
  return reward ? <Withdrawal reward={reward} /> : <NothingYet />;
}

function Withdrawal({reward}: {reward: CashRewardInfo}) {
  const {ctaLabel, rewardUuid, suggestedClabes, totalCashRetired, totalCashWon} = reward;
  const amount = reward.amount ?? 0;
  const {error, isAwaitingNetworkRequest} = useSelector((state: RootState) => state.reward);
  const [clabe, setClabe] = useState('');
  const dispatch = useDispatch();
  const isComplete = clabe.length === CLABE_LENGTH;

  function updateClabe(newClabe: string) {
    setClabe(newClabe);
    dispatch(clearErrorMessage());
  }

  function withdraw(uuid: string) {
    Keyboard.dismiss();
    dispatch(clearRewardSucceeded());
    dispatch(withdrawReward({rewardUuid: uuid, clabe}));
  }

  return (
    <ScreenWithFooter
      footer={
        <ExplainedButton
          error={error}
          isGuarded
          isLoading={isAwaitingNetworkRequest}
          onPress={() => rewardUuid && withdraw(rewardUuid)}
          reason={
            rewardUuid && amount > 0
              ? !isComplete && translate('cash_enter_clabe')
              : translate('cash_rewards_screen.none')
          }
          text={ctaLabel}
        />
      }
      isLocked={isAwaitingNetworkRequest}
    >
      <CheckoutStepContainer>
        <BreakdownRow
          label={translate('cash_rewards_screen.earned_to_date')}
          value={totalCashWon}
        />
        <BreakdownRow
          label={translate('cash_rewards_screen.withdrawn_to_date')}
          value={totalCashRetired}
        />
      </CheckoutStepContainer>
      <TitledContainer title={translate('cash_rewards_screen.amount_to_withdraw')}>
        <Text style={textStyles.figure}>{PriceFormatter.format(amount)}</Text>
      </TitledContainer>
      <ClabeStep
        clabe={clabe}
        currentRepaymentOption
        recentlyUsedAccountNumbers={suggestedClabes}
        updateClabe={updateClabe}
      />
      {isComplete && (
        <PromotionBanners
          banners={[
            {
              backgroundColor: customColors.bannerBlue,
              emoji: '💰',
              title: {label: translate('cash_rewards_screen.keep_referring_title')},
              subtitle: {label: translate('cash_rewards_screen.keep_referring_subtitle')},
            },
          ]}
        />
      )}
    </ScreenWithFooter>
  );
}
