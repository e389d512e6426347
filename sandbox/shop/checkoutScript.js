// Runs in the checkout of a shop's page. Sends the items and the total to the app, and fills in the one-time
// card when it is ready.

const PURCHASE_KEY = 'tavu.purchase';
const PAUSE_MS = 1000;

const sendToApp = message => window.ReactNativeWebView.postMessage(JSON.stringify(message));

const find = selector => document.querySelector(selector);

/** Identifies this purchase to the back end, even after the page is reloaded. */
function getPurchaseKey() {
  const key =
    sessionStorage.getItem(PURCHASE_KEY) ?? crypto.getRandomValues(new Uint32Array(4)).join('-');
  sessionStorage.setItem(PURCHASE_KEY, key);
  return key;
}

/** Reads the ordered items as the page shows them. */
const readItems = () =>
  [...document.querySelectorAll('.order li')].map(({children}) => {
    const [quantity, name, price] = [...children].map(({textContent}) => textContent);
    return {name, price, quantity};
  });

async function waitForCard(key) {
  while (true) {
    const response = await fetch(`/api/shop-pages/cards/${key}`);
    if (response.status === 200) {
      return response.json();
    }
    await new Promise(resolve => setTimeout(resolve, PAUSE_MS));
  }
}

async function payWithTavu() {
  const total = find('main .total');
  if (!total) {
    sendToApp({success: false, error: 'The page shows no total'});
    return;
  }
  const key = getPurchaseKey();
  sendToApp({items: readItems()});
  sendToApp({address: find('#pickup').textContent, userIdentifier: key, userName: ''});
  sendToApp({success: true, price: total.textContent});

  const {cardNumber, validDate, cvv2} = await waitForCard(key);
  find('#number').value = cardNumber;
  find('#date').value = validDate;
  find('#code').value = cvv2;
  sessionStorage.removeItem(PURCHASE_KEY);
  sendToApp({success: true});
}

// Run only once, even if the app injects this script several times.
if (!window.isTavuHere) {
  window.isTavuHere = true;
  payWithTavu();
}
