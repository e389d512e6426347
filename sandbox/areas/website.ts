import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {fillIn} from '../fillIn';
import {type Call, Document, get, Refusal} from '../operation';

// The company's website, as far as the app links to it.

const folder = join(__dirname, '..', 'website');
const read = (...path: string[]) => readFileSync(join(folder, ...path), 'utf8');

const frame = read('page.html');
const titles: Record<string, string> = {
  terms: 'Términos',
  privacy: 'Privacidad',
  faq: 'Preguntas frecuentes',
};

function showPage(name: string, say: Call['say']): Document {
  const language = say('es');
  const links = Object.entries(titles).map(
    ([page, title]) => `<a href="/api/website/mobile/${page}">${say(title)}</a>`,
  );
  const content = read(language, `${name}.html`);
  return new Document('.html', fillIn(frame, {language, content, links: links.join('\n')}));
}

function showChosenPage({ids: {page = ''}, say}: Call): Document {
  if (!Object.hasOwn(titles, page)) {
    throw new Refusal(404);
  }
  return showPage(page, say);
}

const showHome = ({say}: Call) => showPage('home', say);

export const operations = [
  get('website', showHome, 'NONE'),
  get('website/', showHome, 'NONE'),
  get('website/mobile/:page', showChosenPage, 'NONE'),
  get('website/legal/:page', showChosenPage, 'NONE'),
];

export const english = {
  es: 'en',
  Términos: 'Terms',
  Privacidad: 'Privacy',
  'Preguntas frecuentes': 'FAQ',
};
