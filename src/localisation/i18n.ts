import {type Language, language} from '#/platform/language';
import type {Table} from './en';

type Paths<Texts, Group extends string = ''> = {
  [Name in keyof Texts & string]: Texts[Name] extends string
    ? `${Group}${Name}`
    : Paths<Texts[Name], `${Group}${Name}.`>;
}[keyof Texts & string];

/** The key of a text. Dots separate the groups that contain it: "streak.detail.title". */
export type TranslationKey = Paths<Table>;

type TranslationValues = Record<string, string | number | null | undefined>;

const tables: Record<Language, () => Table> = {
  es: () => require('./es').es,
  en: () => require('./en').en,
};

/** The texts of the current language. Those of the other are never loaded. */
const table = tables[language]();

const find = (path: string) =>
  path
    .split('.')
    .reduce<unknown>((group, name) => (group as Record<string, unknown>)?.[name], table);

const i18nInstance = {
  /** If `count` is 1, returns the text with the key `${key}_one`, if there is one. */
  t(key: TranslationKey, values: TranslationValues = {}): string {
    // With the type `TranslationKey`, the template string below would be too complex for the compiler.
    const path: string = key;
    const text = (Number(values.count) === 1 && find(`${path}_one`)) || find(path);
    return String(text ?? path).replace(/{{(\w+)}}/g, (_, name) => String(values[name] ?? ''));
  },
};

export const translate = i18nInstance.t;
