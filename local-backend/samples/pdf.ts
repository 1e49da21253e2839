/*
 * Makes sample PDF documents and wraps them as route responses. `samplePdf` builds each page from
 * the top down: a banner, the page number, then the title and paragraphs. Text is first limited to
 * the font's characters, then wrapped to the width between the margins, and drawn line by line.
 * `pdfReply` is what routes use.
 */
import { PDFDocument, type PDFFont, rgb, StandardFonts } from 'pdf-lib';

import { Reply } from '../routing.ts';

type Options = {
  pages?: number;
  /** Paragraphs for the first page. */
  paragraphs?: string[];
};

/**
 * In points, with the origin at the bottom left: positions near the top are subtracted from
 * `height`.
 */
const [width, height] = [595, 842];
const margin = 56;
const navy = rgb(0.09, 0.08, 0.17);
const grey = rgb(0.37, 0.39, 0.39);

const closing = [
  'Dit document werd digitaal afgeleverd via Mijn Civalto. Het is een voorbeeld en heeft geen rechtskracht.',
  'Kloppen de gegevens niet, of hebt u er vragen over? Neem dan contact op met uw gemeente. U vindt de openingsuren en het telefoonnummer in de app.',
];

/** The standard fonts throw on characters that they don't have. */
function printable(text: string, font: PDFFont) {
  // Spreading the text splits it by code point, so an emoji of one code point becomes one "?" and
  // not two.
  const known = new Set(font.getCharacterSet());
  return [...text].map((character) => (known.has(character.codePointAt(0)!) ? character : '?')).join('');
}

/** An A4 document with its title and "Pagina 1 van 3" on every page. The same arguments give the same bytes. */
export async function samplePdf(title: string, { pages = 3, paragraphs = [] }: Options = {}) {
  // Without this option pdf-lib writes the current time into the document, and equal arguments
  // would no longer give equal bytes.
  const pdf = await PDFDocument.create({ updateMetadata: false });
  pdf.setTitle(title);
  pdf.setLanguage('nl-BE');
  const regular = await pdf.embedFont(StandardFonts.Helvetica);
  const bold = await pdf.embedFont(StandardFonts.HelveticaBold);

  for (let number = 1; number <= pages; number++) {
    const page = pdf.addPage([width, height]);
    page.drawRectangle({ x: 0, y: height - 90, width, height: 90, color: navy });
    page.drawText('Mijn Civalto', { x: margin, y: height - 54, size: 20, font: bold, color: rgb(1, 1, 1) });
    page.drawText(`Pagina ${number} van ${pages}`, {
      x: margin,
      y: 40,
      size: 11,
      font: regular,
      color: grey,
    });

    let y = height - 150;
    // Draws on the current page and lowers its `y`, so the calls must follow reading order. Both
    // belong to the loop's pass, and each page starts again at the top.
    const write = (text: string, font: PDFFont, size: number) => {
      // `printable` has to run before `wrap`, since measuring a text encodes it as drawing does.
      for (const line of wrap(printable(text, font), font, size)) {
        page.drawText(line, { x: margin, y, size, font, color: navy });
        y -= size * 1.45;
      }
      y -= 12;
    };
    write(title, bold, 24);
    // The caller's paragraphs appear on page 1 only; the closing text is repeated on each page.
    for (const text of [...(number === 1 ? paragraphs : []), ...closing]) write(text, regular, 14);
  }
  return Buffer.from(await pdf.save());
}

function wrap(text: string, font: PDFFont, size: number) {
  const lines: string[] = [];
  for (const word of text.split(' ')) {
    const longer = `${lines.at(-1)} ${word}`;
    // The length check comes first because without a line yet, `longer` starts with the text
    // "undefined". The available width is 595 - 112 = 483. A word that is wider still gets a line
    // of its own and isn't broken.
    const fits = lines.length > 0 && font.widthOfTextAtSize(longer, size) <= width - 2 * margin;
    if (fits) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines;
}

/** A sample document as a route's response. */
export const pdfReply = async (title: string, options?: Options) =>
  new Reply(await samplePdf(title, options), { 'content-type': 'application/pdf' });
