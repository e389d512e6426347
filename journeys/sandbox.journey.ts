import assert from 'node:assert/strict';
import {test} from 'node:test';
import {callBackEnd, confirmPhone, logIn} from './backEnd';

const addressMX = {
  street: 'Calle Agaves',
  buildingNumber: '12',
  colony: 'Americana',
  city: 'Guadalajara',
  state: 'Jalisco',
  postalCode: '44160',
};

const ana = {
  firstName: 'Ana',
  paternalLastName: 'Peña',
  maternalLastName: 'Ruiz',
  pin: '7314',
  email: 'ana.pena@correo.example',
  curp: 'PERA900215MJCXZN09',
  address: {addressMX},
};

test('Invalid requests are rejected, and the back end keeps running', async () => {
  const requests: [status: number, method: string, path: string, body?: string][] = [
    [404, 'GET', 'pictures/valueOf/taza/coral'],
    [404, 'GET', 'pictures/logo/%E0/coral'],
    [400, 'POST', 'code/send', 'not JSON'],
    [400, 'POST', 'code/send', 'null'],
    [400, 'POST', 'code/send', '{}'],
    [413, 'POST', 'code/send', `"${'x'.repeat(2_000_000)}"`],
    [400, 'POST', 'sandbox/refusals', '{"phone": "+525512340002", "path": "inbox"}'],
    [401, 'GET', 'addresses'],
  ];
  for (const [status, method, path, body] of requests) {
    const {status: given} = await callBackEnd(method, path, {body});
    assert.equal(given, status, `${method} ${path} ${body?.slice(0, 20)}`);
  }
});

test('A CURP is generated from the names, the birth date and the birthplace', async () => {
  const token = await confirmPhone('+525587650001');
  const people: [curp: string, name: string, paternal: string, maternal: string, year: number][] = [
    ['HEGG560427MVZRRL04', 'Gloria', 'Hernández', 'García', 1956],
    ['OXXL010427MVZXXSA4', 'José Luis', 'de la O', '', 2001],
    ['XUCA010427MVZXXNA8', 'María de los Ángeles', 'Ñúñez', 'Caño', 2001],
    ['CXCO990427MVZTNL08', 'Olga', 'Catalán', 'Cano', 1999],
  ];
  for (const [curp, name, paternalLastName, maternalLastName, yearOfBirth] of people) {
    const body = {
      ...{name, paternalLastName, maternalLastName, yearOfBirth, monthOfBirth: 4, dayOfBirth: 27},
      ...{gender: 'F', stateOfBirth: 'Veracruz de Ignacio de la Llave'},
    };
    const {data} = await callBackEnd('POST', 'curp/generate', {token, body});
    assert.equal(data.generatedCurp, curp);
  }
  const {data} = await callBackEnd('GET', 'v3/curp/validate?curp=cxco990427mvztnl08', {token});
  assert.deepEqual(data, {
    firstName: 'Olga',
    paternalLastName: 'Catalán',
    maternalLastName: 'Cano',
    dateOfBirth: '27/04/1999',
    birthEntity: 'Veracruz de Ignacio de la Llave',
    isInternationalBirthEntity: false,
    sex: 'Mujer',
  });
});

test('Signing up twice creates one account, with the given name and PIN', async () => {
  const phone = '+525587650002';
  const token = await confirmPhone(phone);
  const refusals: [message: RegExp, change: object][] = [
    [/NIP/, {pin: '1111'}],
    [/CURP/, {curp: 'PERA900215MJCXZN08'}],
    [/CURP/, {firstName: 'Berta'}],
    [/mayor de edad/, {curp: 'PERA200215MJCXZNA7'}],
    [/correo/, {email: 'Gloria@correo.example'}],
    [/postal/, {address: {addressMX: {...addressMX, postalCode: '4416'}}}],
  ];
  for (const [message, change] of refusals) {
    const {data} = await callBackEnd('POST', 'v4/signup', {token, body: {...ana, ...change}});
    assert.match(data.message, message);
  }
  const first = await callBackEnd('POST', 'v4/signup', {token, body: ana});
  const again = await callBackEnd('POST', 'v4/signup', {token, body: ana});
  assert.equal(first.data.authAction, 'API');
  assert.equal(again.data.userUuid, first.data.userUuid);

  const session = await logIn(phone, ana.pin);
  const {data} = await callBackEnd('GET', 'v2/bootstrap', {token: session});
  assert.equal(data.userProfile.displayName, 'Ana Peña Ruiz');
  assert.equal(data.userProfile.address.addressMX.street, addressMX.street);

  const other = await confirmPhone('+525587650003');
  const {status} = await callBackEnd('GET', `v3/curp/validate?curp=${ana.curp}`, {token: other});
  assert.equal(status, 409);
});

test('An address is found by an inexact text, also during a sign-up', async () => {
  const token = await confirmPhone('+525587650004');
  const search = 'address/autocomplete?input=cenotes%20%2312-b%2C%20MERIDA';
  const {data} = await callBackEnd('GET', search, {token});
  const [{placeId, mainText}] = data.addresses;
  assert.equal(mainText, 'Avenida de los Cenotes 12-B');
  const {data: place} = await callBackEnd('GET', `address?placeId=${placeId}`, {token});
  const {street, buildingNumber, city, postalCode} = place.addressMX;
  assert.deepEqual(
    [street, buildingNumber, city, postalCode],
    ['Avenida de los Cenotes', '12-B', 'Mérida', '97100'],
  );
});

test('A user cannot change the addresses of another user', async () => {
  const owner = await logIn('+525512340003');
  const otherUser = await logIn('+525512340004');
  // The sandbox translates the word "casa" into English in its own texts, but not in those of users.
  const body = {address: {...addressMX, reference: 'casa', predetermined: true}};
  const headers = {'Accept-Language': 'en'};
  const {data: added} = await callBackEnd('POST', 'address', {token: owner, body, headers});
  const path = `address/${added.address.uuid}`;
  assert.equal((await callBackEnd('PUT', path, {token: otherUser, body})).status, 404);
  assert.equal((await callBackEnd('DELETE', path, {token: otherUser})).status, 404);

  const {data} = await callBackEnd('GET', 'addresses', {token: owner, headers});
  const [home, delivery] = data.addresses;
  assert.equal(home.address.predetermined, false);
  assert.deepEqual(delivery, {address: added.address, role: 'DELIVERY'});
  assert.equal(added.address.reference, 'casa');
  assert.equal((await callBackEnd('DELETE', path, {token: owner})).status, 204);
});

test('The name of a contact is not translated', async () => {
  const token = await logIn('+525512340005');
  const headers = {'Accept-Language': 'en'};
  const contact = {givenName: 'Luz', familyName: '', phoneNumber: {number: '33 1111 2222'}};
  const body = {contacts: [contact]};
  const {data} = await callBackEnd('POST', 'referrals/contacts/v2', {token, headers, body});
  assert.equal(data[0].title, 'Luz');
});

test('The same seed simulates the same network faults on every device', async () => {
  const outcomesOn = async (device: string) => {
    const headers = {'x-device-id': device, 'x-sandbox-faults': 'seed=3&share=0.5'};
    const calls = Array.from({length: 12}, () =>
      callBackEnd('GET', 'signup/flow-type', {headers}).then(
        ({status, data}) => `${status} ${data?.type ?? 'empty'}`,
        () => 'unreadable',
      ),
    );
    return (await Promise.all(calls)).sort();
  };
  const [outcomes, otherOutcomes] = await Promise.all(['one', 'another'].map(outcomesOn));
  assert.deepEqual(otherOutcomes, outcomes);
  assert.ok(outcomes?.includes('200 V4') && outcomes.includes('unreadable'));
});

test('Prices, debts and memberships are the same in all responses', async () => {
  const token = await logIn('+525512347014');
  const search = {searchString: 'reloj venado', searchTypes: ['ALL']};
  const {data: found} = await callBackEnd('POST', 'search', {token, body: search});
  const items = [{variant_id: 'variant_reloj-venado-fit_1', quantity: 1}];
  const {data: bought} = await callBackEnd('POST', 'commerce/store/carts', {
    token,
    body: {items},
  });
  assert.equal(found.result[0].price, bought.cart.total / 100);

  const phoneNumber = {number: '+525587650070', countryIso2: 'MX'};
  await callBackEnd('PUT', 'update/phone/confirm-sms-code', {
    token,
    body: {phoneNumber, code: '12345'},
  });
  const {data: status} = await callBackEnd('GET', 'v2/app/account/status-details', {token});
  assert.ok(status.vip);

  const debtor = await logIn('+525512347011');
  const {data} = await callBackEnd('GET', 'refinancing-plan/payment-options/', {token: debtor});
  for (const {subtitle} of data.paymentOptions) {
    assert.ok(subtitle.startsWith(`Total ${data.discountAmountDisplay},`), subtitle);
  }
});

test('An iPhone only shows shops that sell online', async () => {
  const token = await logIn('+525512347015');
  const headers = {'x-device-platform': 'iOS'};
  const section = await callBackEnd('GET', 'v2/app/home/section/21', {token, headers});
  const {products} = section.data.productsResponse;
  assert.ok(products.length > 0);
  for (const {merchantUuid, title} of products) {
    const path = `v3/app/merchant/${merchantUuid}/details`;
    const {data} = await callBackEnd('GET', path, {token});
    assert.ok(data.deepLinkUrl, title);
  }
});
