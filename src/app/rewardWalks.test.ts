import {randomUUID} from 'node:crypto';
import {
  confirmVipPlusLoanAction,
  createVipPlusLoanAction,
} from '#/features/account/vip-plus/actions';
import {getIsSubscribed} from '#/features/account/vip-plus/selectors';
import {getProgramme} from '#/features/referrals/actions';
import * as rewards from '#/features/referrals/rewards/actions';
import {getCashReward, getHasReferralsV2} from '#/features/referrals/selectors';
import {PriceFormatter} from '#/localisation/money';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {fastClock} from '#/testing/fastClock';
import {FATE_NAMES, type FateName, sandbox} from '#/testing/sandbox';
import {confirm, read, simulate, simulation} from '#/testing/simulation';
import {vipPlusOf} from '../../sandbox/account/vipPlus';
import {programmeOf} from '../../sandbox/referrals/programme';

const CLABES = ['646180155123400101', '012180015123400105'];
const dispatch = (action: {type: string}) => simulation.store.dispatch(action);
const getState = () => simulation.store.getState();

/** Dispatches an action, and waits for the back end's response. */
function load(action: {type: string}) {
  dispatch(action);
  return fastClock.wait(0.5);
}

const nameWithdrawal = (clabe: string, pesos: number) =>
  `CLABE *${clabe.slice(-4)}, ${PriceFormatter.format(pesos)}`;

/** The name of the withdrawal that the user has confirmed last. */
let latest = '';
/** Whether the back end may carry out a withdrawal long after the user has confirmed it. */
let hasLateRequest = false;

const SUBSCRIPTION = 'ZUZ Evuz';

const steps = {
  async withdraw(fate: string, clabe: string) {
    sandbox.fates['POST referrals/cash-reward'] = fate as FateName;
    if (appNavigator.screenName !== 'CashRewardScreen') {
      appNavigator.goTo('CashRewardScreen');
      dispatch(rewards.clearRewardSucceeded());
      await load(getProgramme(getHasReferralsV2(getState())));
    }
    const state = getState();
    const {rewardUuid, amount} = getCashReward(state) ?? {};
    if (!rewardUuid || !amount || state.reward.isAwaitingNetworkRequest || readAlert()) {
      return;
    }
    const name = nameWithdrawal(clabe, amount);
    latest = name;
    hasLateRequest ||= /late|hanging/.test(fate);
    confirm({form: `withdrawal to ${name}`, name});
    dispatch(rewards.clearRewardSucceeded());
    dispatch(rewards.withdrawReward({rewardUuid, clabe}));
  },

  /** A friend's first purchase increases the reward. The user sees it when they open the form again. */
  earn() {
    const programme = programmeOf(sandbox.user);
    const cents = (programme.reward?.cents ?? 0) + 200_00;
    // A late request must not withdraw more than the user has seen.
    const uuid = (!hasLateRequest && programme.reward?.uuid) || randomUUID();
    programme.reward = {uuid, cents};
    appNavigator.goTo('Home');
  },

  async subscribe(fate: string) {
    sandbox.fates['PUT vip-plus-loan'] = fate as FateName;
    if (appNavigator.screenName !== 'VipPlusCreateLoan') {
      appNavigator.goTo('VipPlusSubscribe');
      await fastClock.wait(0.5);
      if (getIsSubscribed(getState())) {
        return;
      }
      await load(createVipPlusLoanAction());
    }
    const {createLoanResponse: offer, isLoading} = getState().vipPlus;
    if (offer && !isLoading && !getIsSubscribed(getState()) && !readAlert()) {
      confirm({form: 'subscription', name: SUBSCRIPTION});
      dispatch(confirmVipPlusLoanAction(offer.loanUuid));
    }
  },
};

test('after random walks, rewards were withdrawn as the user has read', async () => {
  await simulate({
    steps,
    topics: [
      pick => `withdraw ${pick(FATE_NAMES)} ${pick(CLABES)}`,
      () => 'earn',
      pick => `subscribe ${pick(FATE_NAMES)}`,
    ],
    prepare() {
      hasLateRequest = false;
      vipPlusOf(sandbox.user).isOffered = true;
    },
    listDone: () => [
      ...programmeOf(sandbox.user).withdrawals.map(
        ({clabe, cents}) => `withdrawal to ${nameWithdrawal(clabe, cents / 100)}`,
      ),
      ...(vipPlusOf(sandbox.user).subscription ? ['subscription'] : []),
    ],
    readErrors() {
      return {withdrawal: getState().reward.error};
    },
    clearErrors() {
      dispatch(rewards.clearErrorMessage());
    },
    readSuccess: () => (appNavigator.screenName === 'VipPlusSuccess' ? SUBSCRIPTION : latest),
    onRead(text) {
      // If the user has left the form, a toast shows the success. It doesn't say of which withdrawal, because there
      // is only one at a time.
      if (text.includes('Your money is on its way')) {
        read(`It was made: ${latest}`);
      }
    },
  });
});
