/*
 * Writes PDF files by hand, with only the barcode computed by a library. A page collects drawing
 * commands as text, and toPdf joins the pages with fonts and title, numbers the objects and notes
 * where each begins. All text is first reduced to characters of one byte, because lengths and
 * positions in the file are counted in characters.
 */
import { raw } from 'bwip-js/node';

export const PAGE = { width: 600, height: 800 };

interface TextStyle {
  size?: number;
  bold?: boolean;
  colour?: Colour;
}

/** "#1f2b3d" */
type Colour = `#${string}`;
const INK: Colour = '#3c3c3c';

/** Letters outside Western Europe lose their accents; what is left without a letter becomes "?". */
function toLatin(text: string): string {
  // “š” falls back to “s”, “œ” becomes “oe” through the table, and an emoji ends as “?”.
  return [...text.normalize('NFC')]
    .map((letter) => (letter <= 'ÿ' ? letter : letter.normalize('NFD')[0]))
    .map((letter) => (letter <= 'ÿ' ? letter : (substitutes[letter] ?? '?')))
    .join('');
}
const substitutes: Readonly<Record<string, string>> = {
  '’': "'",
  '–': '-',
  ł: 'l',
  Ł: 'L',
  đ: 'd',
  Đ: 'D',
  œ: 'oe',
  Œ: 'OE',
};

const colour = (value: Colour) =>
  [1, 3, 5].map((start) => (Number.parseInt(value.slice(start, start + 2), 16) / 255).toFixed(3)).join(' ');

/** A page that is drawn from its upper left corner. */
export class PdfPage {
  #drawn: string[] = [];

  text(
    text: string,
    x: number,
    y: number,
    { size = 14, bold = false, colour: ink = INK }: TextStyle = {},
  ): this {
    // Brackets enclose a string in PDF, so those in the text need a backslash, as does the
    // backslash itself.
    const escaped = toLatin(text).replace(/[\\()]/g, '\\$&');
    this.#drawn.push(
      `BT ${colour(ink)} rg /${bold ? 'F2' : 'F1'} ${size} Tf ${x} ${PAGE.height - y} Td (${escaped}) Tj ET`,
    );
    return this;
  }

  box(x: number, y: number, width: number, height: number, fill: Colour = INK): this {
    // PDF counts upwards from the lower left corner. A box at y 0 with height 96 therefore starts
    // at 704.
    this.#drawn.push(`${colour(fill)} rg ${x} ${PAGE.height - y - height} ${width} ${height} re f`);
    return this;
  }

  /** A barcode of squares, so that it stays sharp at any size. */
  aztec(content: string, x: number, y: number, side: number): this {
    const [{ pixs, pixx, pixy }] = raw({ bcid: 'azteccode', text: content }) as unknown as Barcode[];
    const square = side / pixx;
    const rows = Array.from({ length: pixy }, (_, row) => pixs.slice(row * pixx, (row + 1) * pixx));
    // The squares only add to one path; the “f” after the loops fills them all at once.
    this.#drawn.push('0 0 0 rg');
    rows.forEach((row, rowIndex) => {
      row.forEach((isDark, column) => {
        if (isDark) {
          // The added 1 leads to the lower edge of the square, where PDF places a rectangle.
          const bottom = PAGE.height - y - (rowIndex + 1) * square;
          this.#drawn.push(`${(x + column * square).toFixed(2)} ${bottom.toFixed(2)} ${square} ${square} re`);
        }
      });
    });
    this.#drawn.push('f');
    return this;
  }

  toString(): string {
    return this.#drawn.join('\n');
  }
}

interface Barcode {
  /** Row by row: 1 for a dark square. */
  pixs: number[];
  pixx: number;
  pixy: number;
}

/** The file, with the two fonts that every reader of such files has. */
export function toPdf(pages: readonly PdfPage[], title: string): Buffer {
  // Five fixed objects come first. Each page then takes two numbers, itself and its content: 6 and
  // 7, then 8 and 9. Another fixed object would move these.
  const FIRST_PAGE = 6;
  const pageNumbers = pages.map((_, index) => FIRST_PAGE + index * 2);
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${pageNumbers.map((number) => `${number} 0 R`).join(' ')}] /Count ${pages.length} >>`,
    font('Helvetica'),
    font('Helvetica-Bold'),
    `<< /Title (${toLatin(title).replace(/[\\()]/g, '\\$&')}) >>`,
    ...pages.flatMap((page, index) => {
      const content = page.toString();
      return [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] /Contents ${pageNumbers[index] + 1} 0 R /Resources << /Font << /F1 3 0 R /F2 4 0 R >> >> >>`,
        `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
      ];
    }),
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    // Taken before the object is added, so it is the position of its first byte; the first object
    // starts at 9.
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return place;
  });
  const start = file.length;
  // Each entry must be exactly 20 bytes, which is why a space stands before the line break.
  const entries = places.map((place) => `${String(place).padStart(10, '0')} 00000 n \n`).join('');
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${entries}`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R /Info 5 0 R >>\nstartxref\n${start}\n%%EOF\n`;
  // One byte for each character keeps the positions right; UTF-8 would need two for “é”.
  return Buffer.from(file, 'latin1');
}
