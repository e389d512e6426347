import licenses from './licenses.json';

interface License {
  name: string;
  licenses: string;
  licenseUrl: string;
}

/** The packages in the app, sorted by name. `npm run licenses` writes the table. */
export const getAllLicenses = (): License[] =>
  Object.entries(licenses)
    .map(([key, {licenses, licenseUrl}]) => ({
      // The version follows the last at sign, and a scoped name begins with one.
      name: key.slice(0, key.lastIndexOf('@')).replace(/@/g, ''),
      licenses,
      licenseUrl,
    }))
    .sort((a, b) => (a.name < b.name ? -1 : 1));
