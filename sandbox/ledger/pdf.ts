import {toLines} from '../toLines';

const LINES_ON_A_PAGE = 50;
const LETTERS_IN_A_LINE = 88;

/** Replaces accented letters and special characters by their code, as PDF files require. */
function encode(sign: string): string {
  const code = sign.charCodeAt(0);
  return code > 255 ? '?' : `\\${code.toString(8).padStart(3, '0')}`;
}

const quote = (text: string) => `(${text.replace(/[^ -~]|[()\\]/g, encode)})`;

const drawPage = (lines: string[]) =>
  `BT /F1 11 Tf 14 TL 56 736 Td ${lines.map(line => `${quote(line)} Tj T*`).join('\n')} ET`;

/** Creates a PDF of plain paragraphs, with as many pages as they need. */
export function makePdf(paragraphs: string[]): string {
  const lines = paragraphs.flatMap(text => toLines(text, LETTERS_IN_A_LINE));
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
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 612 792] /Resources << /Font << /F1 3 0 R >> >> /Contents ${numberOf(index) + 1} 0 R >>`,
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
