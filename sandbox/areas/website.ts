import {fillPage, readPage} from '../fillPage';
import {type Call, type Document, get, Refusal} from '../operation';

// The pages of the company's website that the app links to.

const titles: Record<string, string> = {
  terms: 'Términos',
  privacy: 'Privacidad',
  faq: 'Preguntas frecuentes',
};

function showPage(name: string, translate: Call['translate']): Document {
  const language = translate('es');
  const links = Object.entries(titles).map(
    ([page, title]) => `<a href="/api/website/mobile/${page}">${translate(title)}</a>`,
  );
  const content = readPage(`website/${language}/${name}.html`);
  return fillPage('website/page.html', translate, {language, content, links: links.join('\n')});
}

function showChosenPage({ids: {page = ''}, translate}: Call): Document {
  if (!Object.hasOwn(titles, page)) {
    throw new Refusal(404);
  }
  return showPage(page, translate);
}

const showHome = ({translate}: Call) => showPage('home', translate);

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
