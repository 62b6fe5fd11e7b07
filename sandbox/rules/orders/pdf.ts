/** A4, in points. */
const [WIDTH, HEIGHT, MARGIN] = [595, 842, 56];

interface Style {
  size?: number;
  isBold?: boolean;
  /** Points from the left edge. */
  indent?: number;
}

/** The fonts that every reader brings along know western signs only. */
const TYPED: Record<string, string> = { '‘': '\x91', '’': '\x92', '•': '\x95', '–': '\x96' };
const escape = (text: string): string =>
  text
    .replace(/[‘’•–]/g, (sign) => TYPED[sign]!)
    .replace(/[^\x20-\xff]/g, '?')
    .replace(/[\\()]/g, '\\$&');

/** Thousandths of the font's size that the signs of an amount take. */
const widthOf = (amount: string): number =>
  [...amount].reduce((sum, sign) => sum + (/\d/.test(sign) ? 556 : sign === '-' ? 333 : 278), 0);

/** A document of plain texts and lines, written from top to bottom. */
export class Pdf {
  readonly #pages: string[][] = [[]];
  #y = HEIGHT - MARGIN;

  /** Goes down by so many points, to the next page where this one ends. */
  down(points: number): this {
    this.#y -= points;
    if (this.#y < MARGIN) {
      this.#pages.push([]);
      this.#y = HEIGHT - MARGIN;
    }
    return this;
  }

  text(text: string, { indent = 0, ...style }: Style = {}): this {
    return this.#write(text, MARGIN + indent, style);
  }

  /** A text that may need several lines. */
  paragraph(text: string, style: Style = {}): this {
    const { size = 10, indent = 0 } = style;
    const room = Math.floor((WIDTH - 2 * MARGIN - indent) / (size * 0.55));
    for (const line of text.match(new RegExp(`\\S.{0,${room - 1}}(?=\\s|$)|\\S{${room}}`, 'g')) ??
      []) {
      this.text(line, style).down(size * 1.4);
    }
    return this;
  }

  /** Ends at the right edge. */
  amount(rupees: number, { size = 10, isBold = false }: Style = {}): this {
    const text = rupees.toFixed(2);
    const left = WIDTH - MARGIN - (widthOf(text) * size) / 1000;
    return this.#write(text, left, { size, isBold });
  }

  rule(): this {
    return this.#add(`${MARGIN} ${this.#y} m ${WIDTH - MARGIN} ${this.#y} l S`);
  }

  #write(text: string, x: number, { size = 10, isBold = false }: Style): this {
    const font = isBold ? 'F2' : 'F1';
    return this.#add(
      `BT /${font} ${size} Tf ${x.toFixed(1)} ${this.#y} Td (${escape(text)}) Tj ET`,
    );
  }

  #add(line: string): this {
    this.#pages.at(-1)!.push(line);
    return this;
  }

  toBuffer(): Buffer {
    const font = (name: string) =>
      `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
    // The first four are fixed, then each page is followed by what stands on it.
    const pageNumber = (index: number) => 5 + index * 2;
    const kids = this.#pages.map((_, index) => `${pageNumber(index)} 0 R`).join(' ');
    const objects = [
      '<< /Type /Catalog /Pages 2 0 R >>',
      `<< /Type /Pages /Kids [${kids}] /Count ${this.#pages.length} /MediaBox [0 0 ${WIDTH} ${HEIGHT}] /Resources << /Font << /F1 3 0 R /F2 4 0 R >> >> >>`,
      font('Helvetica'),
      font('Helvetica-Bold'),
      ...this.#pages.flatMap((lines, index) => {
        const content = `0.8 G\n${lines.join('\n')}`;
        return [
          `<< /Type /Page /Parent 2 0 R /Contents ${pageNumber(index) + 1} 0 R >>`,
          `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
        ];
      }),
    ];
    let file = '%PDF-1.4\n';
    const places = objects.map((object, index) => {
      const place = file.length;
      file += `${index + 1} 0 obj\n${object}\nendobj\n`;
      return `${String(place).padStart(10, '0')} 00000 n \n`;
    });
    const count = objects.length + 1;
    file += `xref\n0 ${count}\n0000000000 65535 f \n${places.join('')}trailer\n<< /Size ${count} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
    return Buffer.from(file, 'latin1');
  }
}
