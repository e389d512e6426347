import {mock} from 'node:test';
import {createSandbox, listen} from '../sandbox/server';
import {testFolder} from '../scripts/build';
import {type Journey, journey, press, returnToApp, typePin} from './support';

/**
 * Sets the time in Mexico City, for the back end and the page. Only `Date` is fake, because the app's
 * timers must keep running.
 */
async function setClock({page}: Journey, time: string) {
  const now = Date.parse(`${time}-06:00`);
  mock.timers.setTime(now);
  const content = `globalThis.Date = class extends Date {
    constructor(...parts) {
      super(...(parts.length > 0 ? parts : [${now}]));
    }
    static now() {
      return ${now};
    }
  }`;
  await page.addInitScript({content});
  await page.evaluate(content);
}

async function openHome({page}: Journey) {
  await page.reload();
  await typePin(page, '2580');
}

async function openPayment({page}: Journey, button: string) {
  await page.getByRole('tab', {name: 'Pagos'}).click();
  await press(page, button);
}

/** Starts a separate sandbox at this time, and signs in to it. */
async function signInAt(user: Journey, time: string) {
  const {page, phone} = user;
  const sandbox = (await createSandbox(testFolder)).unref();
  await setClock(user, time);
  await page.goto(await listen(sandbox, 0));
  await press(page, 'INICIAR SESIÓN');
  await page.getByRole('textbox').fill(`+52 ${phone}`);
  await press(page, 'Continuar');
  await page.getByRole('textbox', {name: 'Código'}).fill('12345');
  await press(page, 'CONTINUAR');
  await typePin(page, '2580');
}

mock.timers.enable({apis: ['Date']});

const IN_FRANCE = {locale: 'fr-FR', timezoneId: 'Europe/Paris'};

journey(
  'A payment becomes overdue at midnight in Mexico, even if the phone is in another time zone',
  async user => {
    const {page} = user;
    await signInAt(user, '2026-12-31T23:00');
    await page.getByText('Paga $446.21 hoy').waitFor();
    await openPayment(user, 'Pagar');
    await page.getByRole('radio', {name: 'Paga a más tardar el 31 de diciembre'}).waitFor();

    await setClock(user, '2027-01-01T00:01');
    await openHome(user);
    await page.getByText('Debes $446.21 desde el 31 de diciembre').waitFor();
    await openPayment(user, 'Pagar ahora');
    await page
      .getByRole('radio', {name: 'Monto vencido Desde el 31 de diciembre $446.21'})
      .waitFor();

    await setClock(user, '2027-01-03T23:30');
    await openHome(user);
    await page.getByRole('tab', {name: 'Pagos'}).click();
    await page.getByText('Incluye $50.00 en cargos por atraso.').waitFor();
    await press(page, 'Pagar ahora');
    await page
      .getByRole('radio', {name: 'Monto vencido Desde el 31 de diciembre $496.21'})
      .waitFor();
    await press(page, 'Pagar con tarjeta de débito');
    await page.getByRole('radio', {name: /4242/}).click();
    await press(page, 'Pagar $496.21');
    await press(page, 'Aceptar');
    await page.getByRole('tab', {name: 'Pagos'}).click();
    await page.getByRole('tab', {name: 'Pagos anteriores'}).click();
    await page.getByRole('button', {name: /Pagado el 3 .*\$496\.21/}).waitFor();
  },
  IN_FRANCE,
);

journey(
  'If the app stays open for days, home and the payments both show the overdue amount',
  async user => {
    const {page} = user;
    await signInAt(user, '2026-12-31T23:00');
    await page.getByText('Paga $446.21 hoy').waitFor();
    await page.getByRole('tab', {name: 'Pagos'}).click();
    await page.getByRole('button', {name: 'Pagar', exact: true}).waitFor();

    await setClock(user, '2027-01-01T08:00');
    await returnToApp(page);
    await page.getByText(/^Debes \$446.21, con atraso/).waitFor();

    // After three days, a late fee is added, although nothing else has changed.
    await setClock(user, '2027-01-04T08:00');
    await returnToApp(page);
    await page.getByText(/^Debes \$496.21, con atraso/).waitFor();
    await page.getByRole('tab', {name: 'Inicio'}).click();
    await page.getByText('Debes $496.21 desde el 31 de diciembre').waitFor();
  },
  IN_FRANCE,
);
