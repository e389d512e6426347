const loadInLanguage = (locale: string) => {
  jest.resetModules();
  jest.spyOn(navigator, 'languages', 'get').mockReturnValue([locale]);
  const {translate} = require('./i18n') as typeof import('./i18n');
  const {dateFormatter} = require('./dateFormatter') as typeof import('./dateFormatter');
  return {translate, dateFormatter};
};

test.each([
  ['es-MX', 'Tarjeta', '24 dic 2026', '24 de diciembre de 2026'],
  ['fr-FR', 'Tarjeta', '24 dic 2026', '24 de diciembre de 2026'],
  ['en-GB', 'Card', 'Dec 24, 2026', 'December 24, 2026'],
])('on a device with the language %s, the app shows "%s" and "%s"', (locale, card, short, long) => {
  const {translate, dateFormatter} = loadInLanguage(locale);
  expect(translate('tab_bar_cards')).toBe(card);
  expect(dateFormatter('2026-12-24')).toBe(short);
  expect(dateFormatter('24/12/2026', 'long')).toBe(long);
  expect(dateFormatter('soon')).toBe('');
});

test('a text with a count of 1 is in the singular', () => {
  const {translate} = loadInLanguage('es-MX');
  expect(
    [1, 2].map(count => translate('onboarding_otp_wait_resend_code_countdown', {count})),
  ).toEqual(['Pide otro código en 1 segundo', 'Pide otro código en 2 segundos']);
});
