import {toLines} from '../toLines';

/** The size of a page in points. It is as narrow as a phone, so that the text is readable there. */
const PAGE = {width: 390, height: 700};
const LINES_ON_A_PAGE = 34;
const LINE_WIDTH = 50;

/** Returns the width of a line. The unit is the width of a small letter. */
const measure = (line: string) => line.length + 0.5 * line.replace(/[^A-ZÁÉÍÑÓÚÜ]/g, '').length;

/** Breaks a paragraph into lines. Words that would be wider than the page are broken, too. */
const breakLines = (paragraph: string) =>
  toLines(paragraph.replace(/\S{24}/g, '$& '), LINE_WIDTH, measure);

/** Replaces accented letters and special characters by their code, as PDF files require. */
function encode(sign: string): string {
  const code = sign.charCodeAt(0);
  return code > 255 ? '?' : `\\${code.toString(8).padStart(3, '0')}`;
}

const quote = (text: string) => `(${text.replace(/[^ -~]|[()\\]/g, encode)})`;

const drawPage = (lines: string[]) =>
  `BT /F1 14 Tf 19 TL 24 ${PAGE.height - 38} Td ${lines.map(line => `${quote(line)} Tj T*`).join('\n')} ET`;

/** Creates a PDF of plain paragraphs, with as many pages as they need. */
export function makePdf(paragraphs: string[]): string {
  const lines = paragraphs.flatMap(breakLines);
  const pages: string[] = [];
  while (lines.length > 0) {
    pages.push(drawPage(lines.splice(0, LINES_ON_A_PAGE)));
  }
  // A PDF starts with three fixed objects. Each page then adds two: the page itself and its content.
  const numberOf = (index: number) => 4 + index * 2;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, index) => `${numberOf(index)} 0 R`).join(' ')}] >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
    ...pages.flatMap((content, index) => [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] /Resources << /Font << /F1 3 0 R >> >> /Contents ${numberOf(index) + 1} 0 R >>`,
      `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    ]),
  ];

  let file = '%PDF-1.4\n';
  const positions = objects.map((object, index) => {
    const position = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return position;
  });
  const table = positions.map(position => `${String(position).padStart(10, '0')} 00000 n \n`);
  return `${file}xref
0 ${objects.length + 1}
0000000000 65535 f 
${table.join('')}trailer
<< /Size ${objects.length + 1} /Root 1 0 R >>
startxref
${file.length}
%%EOF
`;
}
