import {type Language, language} from '#/platform/language';
import type {Table} from './en';

type Paths<Texts, Group extends string = ''> = {
  [Name in keyof Texts & string]: Texts[Name] extends string
    ? `${Group}${Name}`
    : Paths<Texts[Name], `${Group}${Name}.`>;
}[keyof Texts & string];

/** The name of a text. A text inside a group is named with a dot: "streak.detail.title". */
export type TranslationKey = Paths<Table>;

type TranslationValues = Record<string, string | number | null | undefined>;

const tables: Record<Language, () => Table> = {
  es: () => require('./es').es,
  en: () => require('./en').en,
};

/** Only the table in use is loaded. */
const table = tables[language]();

const find = (path: string) =>
  path
    .split('.')
    .reduce<unknown>((group, name) => (group as Record<string, unknown>)?.[name], table);

const i18nInstance = {
  /** With a `count` of 1 it takes the text named `key_one`, if there is one. */
  t(key: TranslationKey, values: TranslationValues = {}): string {
    // With the names of all texts the compiler would give up here.
    const path: string = key;
    const text = (Number(values.count) === 1 && find(`${path}_one`)) || find(path);
    return String(text ?? path).replace(/{{(\w+)}}/g, (_, name) => String(values[name] ?? ''));
  },
};

export const translate = i18nInstance.t;
