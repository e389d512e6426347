import {dateFormatter, getToday} from './dateFormatter';

const {DateTimeFormat} = Intl;

// Simulates a phone with old time-zone data, which still expects summer time in Mexico. Chicago has the same
// summer time.
beforeAll(() => {
  jest.spyOn(Intl, 'DateTimeFormat').mockImplementation((locale, {timeZone, ...options} = {}) => {
    const isMexico = timeZone === 'America/Mexico_City';
    return new DateTimeFormat(locale, {
      ...options,
      timeZone: isMexico ? 'America/Chicago' : timeZone,
    });
  });
});

test.each([
  ['2027-07-01T05:30:00Z', 'Jun 30, 2027'],
  ['2027-07-01T06:00:00.000Z', 'Jul 1, 2027'],
  ['2027-07-01T07:30:00+02:00', 'Jun 30, 2027'],
  ['2027-07-01T23:30:00-06:00', 'Jul 1, 2027'],
  ['2027-07-01T00:30:00', 'Jul 1, 2027'],
  ['1998-07-01T05:00:00Z', 'Jul 1, 1998'],
  ['1998-07-01', 'Jul 1, 1998'],
  ['01/07/1998', 'Jul 1, 1998'],
])('the date %s is shown as %s, the day in Mexico City', (date, day) => {
  expect(dateFormatter(date)).toBe(day);
});

test.each([
  ['2027-07-01T05:59:59Z', '2027-06-30'],
  ['2027-07-01T06:00:00Z', '2027-07-01'],
])('at %s, it is %s in Mexico City', (time, day) => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse(time));
  expect(getToday()).toBe(day);
});
