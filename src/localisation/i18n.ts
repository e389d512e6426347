import {deviceInformation} from '#/platform/deviceInformation';
import type {Table} from './en';

type Paths<Texts, Group extends string = ''> = {
  [Name in keyof Texts & string]: Texts[Name] extends string
    ? `${Group}${Name}`
    : Paths<Texts[Name], `${Group}${Name}.`>;
}[keyof Texts & string];

/** The name of a text. A text inside a group is named with a dot: "streak.detail.title". */
export type TranslationKey = Paths<Table>;

type TranslationValues = Record<string, string | number | null | undefined>;

/** Only the table in use is loaded. Spanish is the default. */
function loadTable(): Table {
  const isEnglish = deviceInformation.getLocales()[0]?.languageCode === 'en';
  return isEnglish ? require('./en').en : require('./es').es;
}

let table: Table | undefined;

/** The app's texts in the language of the device, which stays the same while the app runs. */
const i18nInstance = {
  t(key: TranslationKey, values: TranslationValues = {}): string {
    table ??= loadTable();
    // With the names of all texts the compiler would give up here.
    const path: string = key;
    const text = path
      .split('.')
      .reduce<unknown>((group, name) => (group as Record<string, unknown>)?.[name], table);
    return String(text ?? path).replace(/{{(\w+)}}/g, (_, name) => String(values[name] ?? ''));
  },
};

export const translate = i18nInstance.t;
