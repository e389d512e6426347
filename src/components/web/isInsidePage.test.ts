import {isInsidePage} from '#/components/web/isInsidePage';

const page = 'https://www.tavu.example/help';

test.each([
  ['https://www.tavu.example/help', true],
  ['https://www.tavu.example/help/?topic=pin#top', true],
  ['https://www.tavu.example/help/cards', true],
  ['https://www.tavu.example/helpless', false],
  ['https://www.tavu.example/', false],
  ['https://www.tavu.example.evil.example/help', false],
  ['https://www.tavu.example@evil.example/help', false],
  ['http://www.tavu.example/help', false],
  ['intent://help', false],
  ['', false],
])('for the address "%s", isInsidePage returns %s', (address, isInside) => {
  expect(isInsidePage(page, address)).toBe(isInside);
  expect(isInsidePage(`${page}/`, address)).toBe(isInside);
});
