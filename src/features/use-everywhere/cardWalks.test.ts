import type {AddressMX} from '#/api/types/address';
import {setAddress} from '#/features/addresses/actions';
import {getAddressState} from '#/features/addresses/selectors';
import {readAlert} from '#/testing/alert';
import {appNavigator} from '#/testing/appNavigator';
import {fastClock} from '#/testing/fastClock';
import {FATE_NAMES, type FateName, sandbox} from '#/testing/sandbox';
import {confirm, simulate, simulation} from '#/testing/simulation';
import {cardAccountOf} from '../../../sandbox/everywhere/cards';
import * as actions from './actions';
import type {CardFaceType} from './card/UseEverywhereCardDisplay';
import {type CardRequest, cardRequests, cardTypeByRequest} from './cardRequests';
import {getUseEverywhere} from './selectors';

/*
 * Random walks of a user who gets a virtual and a physical card, corrects the order, and freezes and replaces
 * the cards.
 */

const ORDER = 'POST use-everywhere/physical-card/order';
const PINS = ['2468', '1357'];
const STREETS = ['Colibrí', 'Quetzal'];
const CARD_NUMBER = '5200 1234 5678 9012';
const DELIVERY_SECONDS = 10;
/** The app refetches a card for two minutes after a lost response, and then when the user opens a card's screen. */
const FATES_OF_FREEZING = FATE_NAMES.filter(fate => fate !== 'hanging');
/** After a restart, the app doesn't expect an activation that is still to arrive. */
const FATES_OF_ACTIVATION = FATES_OF_FREEZING.filter(fate => fate !== 'late');

const dispatch = (action: {type: string}) => simulation.store.dispatch(action);
const getState = () => simulation.store.getState();
const getDetails = () => getUseEverywhere(getState()).details;

/** Whether the app hides a card, because it was changed or is being changed. */
const isUnconfirmed = (type: CardFaceType) =>
  getUseEverywhere(getState()).unconfirmedCards.includes(type) ||
  getState().pendingOperations.some(
    ({id, kind}) => kind === cardRequests.name && cardTypeByRequest[id as CardRequest] === type,
  );

/** Presses a button that is disabled while its request is in flight. Waits for the back end's response. */
async function press(action: {type: string}) {
  if (!readAlert() && !getUseEverywhere(getState()).openRequests.includes(action.type)) {
    dispatch(action);
    await fastClock.wait(0.5);
  }
}

async function openCards() {
  appNavigator.goTo('UseEverywhere');
  dispatch(actions.getUseEverywhereDetails());
  await fastClock.wait(0.5);
}

const describeOrder = (pin: unknown, street?: string | null) => `PIN ${pin} to ${street}`;

/** The orders that the user has confirmed, in order. */
let confirmedOrders: string[] = [];

const steps = {
  async create(fate: string) {
    sandbox.fates['POST use-everywhere/virtual-card'] = fate as FateName;
    await openCards();
    if (getDetails()?.virtualCard !== null || isUnconfirmed('virtual')) {
      return;
    }
    appNavigator.goTo('CreateUseEverywhereAccountScreen');
    dispatch(actions.setCreateCardFlowType(actions.UseEverywhereCardType.VIRTUAL));
    confirm({form: 'creation', name: /Get my card|virtual card/, genericName: /Your Tavu card/});
    await press(actions.pullUEContract());
    if (appNavigator.screenName === 'UseEverywhereContract') {
      await press(actions.createAccount());
    }
  },

  /** The user orders the physical card, if necessary after correcting the open form. */
  async order(fate: string, pin: string, street: string) {
    sandbox.fates[ORDER] = fate as FateName;
    if (appNavigator.screenName !== 'UseEverywhereConfirmCardOrdered') {
      await steps.create('answered');
      await openCards();
    }
    const details = getDetails();
    const hasOrdered = details?.physicalCard || details?.cardShippingInfoContainer;
    const isFormOpen = appNavigator.screenName === 'UseEverywhereConfirmCardOrdered';
    if (!details?.virtualCard || hasOrdered || (!isFormOpen && isUnconfirmed('physical'))) {
      return;
    }
    appNavigator.goTo('UseEverywhereCardPinEntry');
    dispatch(actions.setName('Ana Ramírez'));
    dispatch(setAddress({street}));
    dispatch(actions.setPin(pin));
    appNavigator.goTo('UseEverywhereConfirmCardOrdered');
    if (!readAlert() && !getUseEverywhere(getState()).isLoading) {
      confirmedOrders.push(describeOrder(pin, street));
      confirm({
        form: 'order',
        name: /Order physical card|card is on it's way/,
        genericName: /Your Tavu card/,
      });
      await press(actions.orderCard());
    }
  },

  async activate(fate: string) {
    sandbox.fates['PUT use-everywhere/physical-card/activate'] = fate as FateName;
    await openCards();
    if (!getDetails()?.physicalCard && !getDetails()?.cardShippingInfoContainer) {
      await steps.order('answered', '2468', 'Colibrí');
      await fastClock.wait(DELIVERY_SECONDS);
      await openCards();
    }
    if (getDetails()?.cardShippingInfoContainer && !isUnconfirmed('physical')) {
      appNavigator.goTo('UseEverywherePhysicalCardActivate');
      dispatch(actions.setActivateCardNumber(CARD_NUMBER));
      await press(actions.getActivateCard());
    }
  },

  async replace(fate: string) {
    sandbox.fates['PUT use-everywhere/card/:key/request'] = fate as FateName;
    await steps.create('answered');
    await openCards();
    const card = getDetails()?.virtualCard;
    if (card && !isUnconfirmed('virtual')) {
      appNavigator.goTo('UseEverywhereCardDetails');
      confirm({
        form: 'replacement',
        name: /Request a new card|virtual card/,
        genericName: /Your Tavu card/,
      });
      await press(actions.requestNewCard(card.key));
    }
  },

  /** The user presses the switch that freezes the card, or makes it active again. */
  async freeze(fate: string, type: string) {
    sandbox.fates['PUT use-everywhere/card/:key/lock'] = fate as FateName;
    sandbox.fates['PUT use-everywhere/card/:key/unlock'] = fate as FateName;
    await (type === 'virtual' ? steps.create('answered') : steps.activate('answered'));
    await openCards();
    const card = getDetails()?.[`${type as CardFaceType}Card`];
    if (card && !readAlert()) {
      appNavigator.goTo('UseEverywhereCardDetails');
      dispatch(card.isLocked ? actions.unlockCard(card.key) : actions.lockCard(card.key));
      await fastClock.wait(0.5);
    }
  },
};

const FORMS: Record<string, string> = {
  [ORDER]: 'order',
  'PUT use-everywhere/card/:key/request': 'replacement',
};

const listOrders = () =>
  sandbox.completed
    .filter(({name}) => name === ORDER)
    .map(({body: {address, pin}}) => ({pin, street: (address as AddressMX).street}));

/** Reads the screen that confirms the order and shows its address. */
function readSuccess() {
  const {address} = getAddressState(getState());
  if (address?.street !== listOrders()[0]?.street) {
    simulation.addFault(`The card is shown on its way to ${address?.street}`);
  }
  return "Your card is on it's way";
}

function listDone() {
  for (const {pin, street} of listOrders()) {
    if (!confirmedOrders.includes(describeOrder(pin, street))) {
      simulation.addFault(`The card was ordered with ${describeOrder(pin, street)}`);
    }
  }
  const {virtualCard, physicalCard} = cardAccountOf(sandbox.user);
  const details = getDetails();
  for (const [shown, card] of [
    [details?.virtualCard, virtualCard],
    [details?.physicalCard, physicalCard],
  ]) {
    if (details && (shown?.key !== card?.key || shown?.isLocked !== card?.isLocked)) {
      simulation.addFault(`${JSON.stringify(card)} is shown as ${JSON.stringify(shown)}`);
    }
  }
  if (sandbox.refused.includes(ORDER)) {
    simulation.addFault('The card was ordered twice');
  }
  const forms = sandbox.completed.flatMap(({name}) => FORMS[name] ?? []);
  return virtualCard ? ['creation', ...forms] : forms;
}

test('after random walks, the user has the cards that they wanted, and each one once', async () => {
  await simulate({
    steps,
    topics: [
      pick => `create ${pick(FATE_NAMES)}`,
      pick => `order ${pick(FATE_NAMES)} ${pick(PINS)} ${pick(STREETS)}`,
      pick => `activate ${pick(FATES_OF_ACTIVATION)}`,
      pick => `replace ${pick(FATE_NAMES)}`,
      pick => `freeze ${pick(FATES_OF_FREEZING)} ${pick(['virtual', 'physical'])}`,
    ],
    prepare() {
      confirmedOrders = [];
    },
    listDone,
    readSuccess,
    readErrors: () => ({}),
    clearErrors() {},
  });
});
