import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {type Call, Document} from './operation';

export const readPage = (file: string): string => readFileSync(join(__dirname, file), 'utf8');

/** Reads an HTML page and replaces each `{{text}}` by the value of that name, or by the translated text. */
export const fillPage = (
  file: string,
  translate: Call['translate'],
  values: Record<string, string> = {},
) =>
  new Document(
    '.html',
    readPage(file).replace(/\{\{(.+?)\}\}/g, (_, text) => values[text] ?? translate(text)),
  );
