import type {AddressMX} from '#/api/types/address';
import type {SentInvitation} from '#/api/types/referrals';
import {nameCard} from '#/components/cards/nameCard';
import type {CachedRecord} from '#/core/cachedRecords';
import * as credit from '#/credit/actions';
import {getVipPlusDetails} from '#/features/account/selectors';
import * as membership from '#/features/account/vip-plus/actions';
import * as addresses from '#/features/addresses/actions';
import {getSavedAddresses} from '#/features/addresses/selectors';
import * as hub from '#/features/bill-pay/hub/actions';
import * as referrals from '#/features/referrals/actions';
import {getSentInvitations} from '#/features/referrals/selectors';
import * as protection from '#/features/repayment/late-fee-protection/actions';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {fastClock} from '#/testing/fastClock';
import {type FateName, sandbox} from '#/testing/sandbox';
import {simulate, simulation} from '#/testing/simulation';
import {vipPlusOf} from '../../sandbox/account/vipPlus';
import {addressesOf} from '../../sandbox/areas/addresses';
import {billers} from '../../sandbox/bills/billers';
import {remindersOf} from '../../sandbox/bills/bills';
import {saveCard} from '../../sandbox/cardProcessor/service';
import {makeCard} from '../../sandbox/ledger/account';
import {accountOf} from '../../sandbox/ledger/ledger';
import {programmeOf} from '../../sandbox/referrals/programme';

/*
 * Random walks of a user who changes settings, such as saved addresses and cards. In the end, each setting must
 * have the value that the user has chosen last, unless the user has read that this choice has failed.
 */

const CARDS: Record<string, string> = {
  '4242': '4242424242424242',
  '4444': '5555555555554444',
  '1881': '4012888888881881',
  '0004': '5200828282820004',
};
const SAVED_CARDS = ['4242', '4444'];
/** The user's account numbers, by the first word of the biller's name. */
const ACCOUNTS: Record<string, string> = {
  Luz: '100200300486',
  Aguas: '10200215',
};
const BILLERS = Object.keys(ACCOUNTS);
/** A contact whom the user can invite, and a friend whom they have invited and can remind. */
const FRIENDS = ['Mamá', 'Rodrigo'];

const dispatch = (action: {type: string}) => simulation.store.dispatch(action);
const getState = () => simulation.store.getState();

/** Opens a screen, and waits until its data have loaded. */
function open(screen: string, ...requests: {type: string}[]) {
  appNavigator.goTo(screen);
  requests.forEach(dispatch);
  return fastClock.wait(0.5);
}

interface Choice {
  /** The setting and its new value, as in the lists of `listSaved` and `listShown`. */
  setting: string;
  value: string;
  /** Every message about the choice contains this text, unless the user is still on the same screen. */
  name: string;
  /** The request that changes the setting. */
  operation: string;
  action: {type: string};
}

interface MadeChoice extends Choice {
  screen: string;
  store: typeof simulation.store;
  /** False until the app had enough time to show the result. Stays false if the user has closed the app before. */
  isOver: boolean;
  /** Whether the back end processes the request long after the app has given up. */
  isLate: boolean;
  hasFailed?: boolean;
  isRejected?: boolean;
}

let choices: MadeChoice[] = [];

function choose(fate: string, choice: Choice) {
  const made: MadeChoice = {
    ...choice,
    screen: appNavigator.key,
    store: simulation.store,
    isOver: false,
    isLate: fate === 'late',
  };
  choices.push(made);
  setTimeout(() => {
    made.isOver = true;
  }, 30_000);
  sandbox.fates[choice.operation] = fate as FateName;
  dispatch(choice.action);
}

const SUCCESS = /^It was made|has been canceled/;

/** The user reads a text, and takes it for the failure of what they have chosen last, if it fits. */
function read(text: string) {
  if (!text || SUCCESS.test(text)) {
    return;
  }
  const isHere = ({screen}: MadeChoice) => screen === appNavigator.key;
  // While the user is still on the screen of their choice, the message needn't name it.
  const named = choices.filter(({name}) => text.includes(name));
  const open = (named.length > 0 ? named : choices.filter(isHere)).filter(
    ({hasFailed}) => !hasFailed,
  );
  const latest = open.findLast(choice => !isHere(choice)) ?? open.at(-1);
  const fitting = open.filter(({setting}) => setting === latest?.setting);
  for (const choice of fitting) {
    choice.hasFailed = true;
    choice.isRejected = fitting.length === 1 && text.includes('Hoy no se puede');
  }
}

const ADDRESS: AddressMX = {
  street: 'Reforma',
  buildingNumber: '1',
  colony: 'Centro',
  city: 'Ciudad de México',
  state: 'CDMX',
  postalCode: '06000',
  addressedTo: 'Ana',
  reference: 'red',
};

const findAddress = () =>
  getSavedAddresses(getState()).find(({address}) => address.street === ADDRESS.street)?.address;
const findCard = (digits: string) =>
  getState().repayment.cards.find(({lastFourDigits}) => lastFourDigits === digits);
const findBiller = (word: string) =>
  getState().billPayHub.billerProductsToRemind?.find(saved =>
    saved.billerProduct.title.startsWith(word),
  );
const findInvitation = (friend: string) =>
  getSentInvitations(getState())?.find(({name}) => name.startsWith(friend));
const findLoan = () => accountOf(sandbox.user).loans[0];

/** Each function opens a screen, and returns what the user chooses there. Returns undefined if they can't. */
const screens: Record<string, (...values: string[]) => Promise<Choice | undefined>> = {
  async addAddress() {
    await open('EditAddresses', addresses.getAddresses());
    if (findAddress() || getState().address.isLoading) {
      return;
    }
    await open('AddressCompletion', addresses.setAddress(ADDRESS));
    return {
      setting: 'Reforma',
      value: 'red',
      name: 'Shipping address: Reforma',
      operation: 'POST address',
      action: addresses.postAddress(ADDRESS),
    };
  },

  async editAddress(reference = '') {
    await open('EditAddresses', addresses.getAddresses());
    const saved = findAddress();
    if (!saved?.uuid || getState().address.isLoading) {
      return;
    }
    const address = {...saved, uuid: saved.uuid, reference};
    await open('AddressCompletion', addresses.setAddress(address));
    return {
      setting: 'Reforma',
      value: reference,
      name: 'Shipping address: Reforma',
      operation: 'PUT address/:uuid',
      action: addresses.updateAddress(address),
    };
  },

  async deleteAddress() {
    await open('EditAddresses', addresses.getAddresses());
    const uuid = findAddress()?.uuid;
    if (uuid && !getState().address.isLoading) {
      return {
        setting: 'Reforma',
        value: '',
        name: 'Shipping address: Reforma',
        operation: 'DELETE address/:uuid',
        action: addresses.deleteAddress(uuid),
      };
    }
  },

  async addCard(digits) {
    await open('MakePaymentSingleOption', credit.getCards());
    if (!findCard(digits) && !getState().repayment.isSavingCard) {
      await open('AddPaymentMethod', credit.clearErrorMessage());
      return {
        setting: `card ${digits}`,
        value: 'saved',
        name: 'Add a debit card',
        operation: 'POST v2/cards',
        action: credit.createCard({paymentMethodId: saveCard(CARDS[digits] ?? '').id}),
      };
    }
  },

  async removeCard(digits) {
    await open('MakePaymentSingleOption', credit.getCards());
    const card = findCard(digits);
    return (
      card && {
        setting: `card ${digits}`,
        value: '',
        name: `*${digits}`,
        operation: 'DELETE cards/:uuid',
        action: credit.disablePaymentMethod(card.uuid),
      }
    );
  },

  async payLoanWith(digits) {
    await open('Repayment', credit.getLoanDetails(findLoan()?.uuid ?? ''));
    await open('ChangeLoanCard', credit.getCards());
    const card = findCard(digits);
    const {isSavingCard, loanDetails, selectedLoanUuid: loanUuid} = getState().repayment;
    const isOther = loanDetails?.overview.cardDetails?.lastFour !== digits;
    if (card && loanUuid && isOther && !isSavingCard) {
      return {
        setting: 'card of the loan',
        value: digits,
        name: `Change card: ${nameCard(card)}`,
        operation: 'POST cards/link-loan',
        action: credit.linkCardToLoan({cardUuid: card.uuid, loanUuid}),
      };
    }
  },

  async protectWith(digits) {
    await open('LateFeeProtection', protection.getLateFeeProtectionDetails());
    await open('SetLateFeeProtectionCard', credit.getCards());
    const card = findCard(digits);
    const {isLoading, payload} = getState().lateFeeProtection;
    if (card && !isLoading && payload?.selectedCard?.lastFourDigits !== digits) {
      return {
        setting: 'protection',
        value: digits,
        name: 'Late fee protection',
        operation: 'POST late-fee-protection/opt-in',
        action: protection.optInLateFeeProtection(card),
      };
    }
  },

  async endProtection() {
    await open('LateFeeProtection', protection.getLateFeeProtectionDetails());
    const {isLoading, payload} = getState().lateFeeProtection;
    if (payload?.isEnabled && !isLoading) {
      return {
        setting: 'protection',
        value: 'none',
        name: 'Late fee protection',
        operation: 'POST late-fee-protection/opt-out',
        action: protection.optOutLateFeeProtection(),
      };
    }
  },

  async saveBiller(word = '') {
    await open('BillPayHub', hub.getAddedBillersToRemind());
    const biller = billers.find(({product}) => product.title.startsWith(word))?.product;
    if (biller && !findBiller(word) && !getState().billPayHub.isLoading) {
      await open('BillPayHubAddBiller', hub.updateSelectedBiller(biller as never));
      return {
        setting: `bills of ${word}`,
        value: 'saved',
        name: `Add biller: ${word}`,
        operation: 'POST bill-pay-hub/biller-products/to-remind',
        action: hub.saveNewBiller({
          billerProductUuid: biller.uuid,
          accountId: ACCOUNTS[word] ?? '',
          accountIdType: 'ACCOUNT_NUMBER',
        }),
      };
    }
  },

  async removeBiller(word = '') {
    await open('BillPayHub', hub.getAddedBillersToRemind());
    const saved = findBiller(word);
    return (
      saved && {
        setting: `bills of ${word}`,
        value: '',
        name: `Delete biller: ${word}`,
        operation: 'DELETE bill-pay-hub/biller-products/to-remind/:uuid',
        action: hub.goDeleteSelectedReminder(saved.uuid),
      }
    );
  },

  async changeRenewal() {
    await open('VipPlusSettings');
    const details = getVipPlusDetails(getState());
    if (!details || getState().vipPlus.isLoading) {
      return;
    }
    const isRenewed = details.actions?.includes('DISABLE_AUTO_RENEW');
    return {
      setting: 'subscription',
      value: isRenewed ? 'ending' : 'renewing',
      name: 'ZUZ Evuz',
      operation: `PUT vip-plus-loan/:loanUuid/${isRenewed ? 'opt-out' : 'opt-in'}`,
      action: isRenewed
        ? membership.disableVipPlusSubscriptionAutoRenewAction(details.loanUuid)
        : membership.enableVipPlusSubscriptionAutoRenewAction(details.loanUuid),
    };
  },

  async invite(friend) {
    await open('ReferralsV2', referrals.getReferralsV2ProgramInfo());
    if (findInvitation(friend) || getState().referral.isAwaitingRemindNetworkRequest) {
      return;
    }
    return {
      setting: `invitation of ${friend}`,
      value: 'sent',
      name: friend,
      operation: 'POST referrals',
      action: referrals.addReferral({
        phoneNumber: '+52 33 1111 2222',
        title: friend,
        label: '',
        phoneNumberLabel: '',
        canSendReminder: false,
        isEligible: true,
        wasReferred: false,
        skipSms: false,
        country: 'MX',
      }),
    };
  },

  async remind(friend) {
    await open('ReferralsSentInvitations', referrals.getReferralsV2ProgramInfo());
    const invitation = findInvitation(friend);
    const number = invitation?.phoneNumber;
    if (number && !getState().referral.isAwaitingRemindNetworkRequest) {
      return {
        setting: `invitation of ${friend}`,
        value: 'reminded',
        name: friend,
        operation: 'POST referrals/remind',
        action: referrals.remindReferralAction({
          referredPhoneNumber: {number, countryIso2: 'MX'},
          name: invitation.name,
        }),
      };
    }
  },
};

const LINK_SUBMISSION = 'POST referrals/create-referral-link-submission';
/** The friends whose links the user has opened. */
let referrers: string[] = [];

/** The user opens a friend's link. The app retries its submission in the background. */
async function openLink(fate: string, referrerUuid: string) {
  sandbox.fates[LINK_SUBMISSION] = fate as FateName;
  referrers.push(referrerUuid);
  dispatch(referrals.createReferralLink({referrerUuid}));
  await fastClock.wait(0.1);
  sandbox.fates[LINK_SUBMISSION] = 'answered';
}

const steps: Record<string, (fate: string, ...values: string[]) => Promise<void>> = {openLink};
for (const [name, openScreen] of Object.entries(screens)) {
  steps[name] = async (fate, ...values) => {
    const choice = await openScreen(...values);
    if (choice && !readAlert()) {
      choose(fate, choice);
    }
  };
}

const getFirstWord = (text: string) => text.replace(/ .*/, '');
const describeAddress = ({street, reference}: AddressMX) => `${street}: ${reference}`;
const describeCard = ({lastFourDigits}: {lastFourDigits: string}) =>
  `card ${lastFourDigits}: saved`;
const describeBiller = ({title}: {title: string}) => `bills of ${getFirstWord(title)}: saved`;
const describeInvitation = ({name, phoneNumber}: SentInvitation) =>
  `invitation of ${getFirstWord(name)}: ${phoneNumber ? 'sent' : 'reminded'}`;

type Settings = Partial<Record<CachedRecord, string[]>>;

/** The data that the back end had saved before the walk. */
let initial: Settings = {};

/** Returns what the back end has saved. */
function listSaved(): Settings {
  const {user} = sandbox;
  const {cards, protectionCardUuid} = accountOf(user);
  const findDigits = (cardUuid?: string) =>
    cards.find(({uuid}) => uuid === cardUuid)?.lastFourDigits ?? 'none';
  return {
    addresses: addressesOf(user).addresses.map(({address}) => describeAddress(address)),
    debitCards: cards.map(describeCard),
    loan: [`card of the loan: ${findDigits(findLoan()?.cardUuid)}`],
    lateFeeProtection: [`protection: ${findDigits(protectionCardUuid)}`],
    billers: remindersOf(user).map(({biller}) => describeBiller(biller.product)),
    bootstrap: [`subscription: ${vipPlusOf(user).subscription?.stage}`],
    programmeV2: programmeOf(user).invitations.map(describeInvitation),
  };
}

/** Returns what the screens show. */
function listShown(): Settings {
  const state = getState();
  const {isEnabled, selectedCard} = state.lateFeeProtection.payload ?? {};
  const isRenewed = getVipPlusDetails(state)?.actions?.includes('DISABLE_AUTO_RENEW');
  return {
    addresses: getSavedAddresses(state).map(({address}) => describeAddress(address)),
    debitCards: state.repayment.cards.map(describeCard),
    loan: [
      `card of the loan: ${state.repayment.loanDetails?.overview.cardDetails?.lastFour ?? 'none'}`,
    ],
    lateFeeProtection: [`protection: ${(isEnabled && selectedCard?.lastFourDigits) || 'none'}`],
    billers: (state.billPayHub.billerProductsToRemind ?? []).map(({billerProduct}) =>
      describeBiller(billerProduct),
    ),
    bootstrap: [`subscription: ${isRenewed ? 'renewing' : 'ending'}`],
    programmeV2: (getSentInvitations(state) ?? []).map(describeInvitation),
  };
}

/** Whether the back end may have processed the request after those of later choices. */
const isUncertain = ({isLate, isOver}: MadeChoice) => isLate || !isOver;

function compareWithScreens(saved: Settings) {
  const {store: currentStore} = simulation;
  // After a restart, the app doesn't know that a request is late.
  if (choices.some(choice => isUncertain(choice) && choice.store !== currentStore)) {
    return;
  }
  const shown = listShown();
  const {cachedRecords, repayment} = getState();
  for (const record of Object.keys(saved) as CachedRecord[]) {
    const isLoaded = record === 'loan' ? repayment.loanDetails : cachedRecords[record]?.isCached;
    const [inBackEnd, onScreen] = [saved, shown].map(list => list[record]?.toSorted().join(', '));
    if (isLoaded && inBackEnd !== onScreen) {
      simulation.addFault(`The back end has saved "${inBackEnd}", but the app shows "${onScreen}"`);
    }
  }
}

const getValues = (settings: Settings, setting: string) =>
  Object.values(settings)
    .flat()
    .flatMap(text => (text.startsWith(`${setting}: `) ? [text.slice(setting.length + 2)] : []));

function compareWithChoices(saved: Settings) {
  for (const setting of new Set(choices.map(choice => choice.setting))) {
    const own = choices.filter(choice => choice.setting === setting);
    const latest = own.findLastIndex(({hasFailed, isOver}) => isOver && !hasFailed);
    const uncertain = own.filter(isUncertain);
    const possible = [...uncertain, ...own.slice(Math.max(latest, 0))]
      .filter(({isRejected}) => !isRejected)
      .map(({value}) => value);
    if (latest < 0) {
      possible.push(getValues(initial, setting).join());
    }
    if (setting === 'card of the loan' && choices.some(({value}) => value === '')) {
      // The card may have been removed.
      possible.push('none');
    }
    const values = getValues(saved, setting);
    if (
      values.length > 1 + uncertain.length ||
      !(values.length > 0 ? values : ['']).every(value => possible.includes(value))
    ) {
      const chosen = own.map(({hasFailed, value}) => `"${value}"${hasFailed ? ' (failed)' : ''}`);
      simulation.addFault(`${setting} is "${values}", but the user has chosen ${chosen}`);
    }
  }
}

function findMissingLinks() {
  const submissions = sandbox.completed.filter(({name}) => name === LINK_SUBMISSION);
  for (const referrer of referrers) {
    if (!submissions.some(({body}) => body.referrerUuid === referrer)) {
      simulation.addFault(`The link of ${referrer} wasn't submitted`);
    }
  }
}

const FATES: FateName[] = [
  ...(['answered', 'answered', 'answered', 'queued', 'queued'] as const),
  ...(['unanswered', 'cutOff', 'lost', 'dropped', 'refused', 'refusedLate', 'late'] as const),
];

test('after random walks, each setting has the value that the user has chosen last', async () => {
  jest.spyOn(window, 'open').mockReturnValue({} as Window);
  await simulate({
    steps,
    topics: [
      pick =>
        `${pick(['addAddress', 'editAddress', 'editAddress', 'deleteAddress'])} ${pick(FATES)} ${pick(['green', 'blue'])}`,
      pick => `${pick(['addCard', 'removeCard'])} ${pick(FATES)} ${pick(Object.keys(CARDS))}`,
      pick => `payLoanWith ${pick(FATES)} ${pick(SAVED_CARDS)}`,
      pick => `${pick(['protectWith', 'endProtection'])} ${pick(FATES)} ${pick(SAVED_CARDS)}`,
      pick => `${pick(['saveBiller', 'removeBiller'])} ${pick(FATES)} ${pick(BILLERS)}`,
      pick => `changeRenewal ${pick(FATES)}`,
      pick => `${pick(['invite', 'remind'])} ${pick(FATES)} ${pick(FRIENDS)}`,
      pick =>
        `openLink ${pick(['answered', 'cutOff', 'lost', 'dropped', 'late'])} ${pick(['Eva', 'Leo'])}`,
    ],
    formerFaults: [
      ['addCard queued 1881', 'addCard dropped 0004'],
      ['remind refusedLate Rodrigo', 'goHome'],
    ],
    prepare() {
      const {user} = sandbox;
      choices = [];
      referrers = [];
      vipPlusOf(user).subscription = {loanUuid: 'loan', startedAt: new Date(), stage: 'renewing'};
      accountOf(user).cards = SAVED_CARDS.map(digits => makeCard(saveCard(CARDS[digits] ?? '')));
      addressesOf(user).addresses.push({
        address: {...ADDRESS, uuid: 'address'},
        role: 'DELIVERY',
      });
      // The user can save one of the billers at once.
      remindersOf(user).pop();
      initial = listSaved();
    },
    onRead: read,
    readErrors() {
      const {billPayHub, referral, repayment} = getState();
      read(billPayHub.errorMessage.message);
      read(repayment.errorMessage.message);
      if (appNavigator.screenName.startsWith('Referrals')) {
        read(referral.error);
        dispatch(referrals.clearErrorMessage());
      }
      return {};
    },
    clearErrors() {
      dispatch(credit.clearErrorMessage());
      dispatch(hub.clearErrorMessage());
    },
    listDone() {
      const saved = listSaved();
      compareWithScreens(saved);
      compareWithChoices(saved);
      findMissingLinks();
      return [];
    },
  });
});
