import {type Call, Document} from './operation';

/** A page has its texts, and the names of what is put in, in double braces. */
export const fillPage = (page: string, say: Call['say'], values: Record<string, string> = {}) =>
  new Document(
    '.html',
    page.replace(/\{\{(.+?)\}\}/g, (_, text) => values[text] ?? say(text)),
  );
