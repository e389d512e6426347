import {fillPage, readPage} from '../fillPage';
import {type Call, type Document, get, Refusal} from '../operation';

// The company's website, as far as the app links to it.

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
  const content = readPage(`website/${language}/${name}.html`);
  return fillPage('website/page.html', say, {language, content, links: links.join('\n')});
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
  Términos: 'Terms',
  Privacidad: 'Privacy',
  'Preguntas frecuentes': 'FAQ',
};
