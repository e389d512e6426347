import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {type Call, Document} from './operation';

export const readPage = (file: string): string => readFileSync(join(__dirname, file), 'utf8');

/** Fills in a page. Double braces contain its texts, and the names of the inserted values. */
export const fillPage = (
  file: string,
  translate: Call['translate'],
  values: Record<string, string> = {},
) =>
  new Document(
    '.html',
    readPage(file).replace(/\{\{(.+?)\}\}/g, (_, text) => values[text] ?? translate(text)),
  );
