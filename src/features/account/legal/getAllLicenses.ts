import licenses from './licenses.json';

interface License {
  name: string;
  licenses: string;
  licenseUrl: string;
}

/** Returns the packages in the app, sorted by name. `npm run licenses` updates the list. */
export const getAllLicenses = (): License[] =>
  Object.entries(licenses)
    .map(([key, {licenses, licenseUrl}]) => ({
      // Converts a key such as "@expo/ui@1.0.0" to the name "expo/ui".
      name: key.slice(0, key.lastIndexOf('@')).replace(/@/g, ''),
      licenses,
      licenseUrl,
    }))
    .sort((a, b) => (a.name < b.name ? -1 : 1));
