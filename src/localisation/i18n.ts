import {type Language, language} from '#/platform/language';
import type {Translations} from './en';

type KeysOf<Texts, Group extends string = ''> = {
  [Name in keyof Texts & string]: Texts[Name] extends string
    ? `${Group}${Name}`
    : KeysOf<Texts[Name], `${Group}${Name}.`>;
}[keyof Texts & string];

/** The key of a text, such as "streak.detail.title". Dots separate nested groups. */
export type TranslationKey = KeysOf<Translations>;

type TranslationValues = Record<string, string | number | null | undefined>;

const tables: Record<Language, () => Translations> = {
  es: () => require('./es').es,
  en: () => require('./en').en,
};

/** The texts of the app's current language. The other language is never loaded. */
const table = tables[language]();

const findText = (path: string) =>
  path
    .split('.')
    .reduce<unknown>((group, name) => (group as Record<string, unknown>)?.[name], table);

const i18nInstance = {
  /**
   * Returns the text with this key, and replaces its `{{placeholders}}` with the values. If `count` is 1,
   * uses the text with the key `${key}_one` instead, if it exists.
   */
  t(key: TranslationKey, values: TranslationValues = {}): string {
    // A plain string, because the compiler can't handle template strings of the type `TranslationKey`.
    const path: string = key;
    const text = (Number(values.count) === 1 && findText(`${path}_one`)) || findText(path);
    return String(text ?? path).replace(/{{(\w+)}}/g, (_, name) => String(values[name] ?? ''));
  },
};

export const translate = i18nInstance.t;
