import {dependencies} from '../../../../package.json';
import {getAllLicenses} from './getAllLicenses';
import licenses from './licenses.json';

test('the list of licences contains every package in the app', () => {
  const keys = Object.entries(dependencies).map(([name, version]) => `${name}@${version}`);
  const described = Object.entries(licenses)
    .filter(([, license]) => license.licenses && license.licenseUrl)
    .map(([key]) => key);
  // After changing the packages, run `npm run licenses` to update the list of licences.
  expect(described.sort()).toEqual(keys.sort());
});

test('the licences are sorted by the names of the packages, without versions', () => {
  const names = getAllLicenses().map(({name}) => name);
  expect(names).toEqual([...names].sort());
  expect(names).toContain('react');
  expect(names).toContain('stripe/stripe-react-native');
});
