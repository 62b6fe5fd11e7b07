/*
 * Lays the text of a menu page over a stored photo of an empty card and returns the result as PNG.
 * The page is looked up first and decides the card; `print` then builds an SVG in that card's
 * colours and tilt, calling `drawLine` for the rows, and sharp merges the two.
 */
import { join } from 'node:path';

import sharp from 'sharp';

import { learnFonts } from '../../data/appFonts';
import { notFound } from '../../http/refusal';
import { hash } from '../../random';
import { escape } from '../map/mapNames';
import { menuPageOf, type MenuLine, type MenuPage } from './menuPages';

/** The empty cards that `scripts/pictures/menuCards.py` photographs, how each lies, and what is printed on it. */
const CARDS = [
  { name: 'tea-house', turn: -1.2, ink: '#3B2A1C', accent: '#A23B16' },
  { name: 'diner', turn: 1.4, ink: '#2B2118', accent: '#C5301F' },
  { name: 'garden', turn: -0.8, ink: '#24382B', accent: '#1E6E4A' },
  { name: 'night', turn: 0.9, ink: '#F6EBD8', accent: '#FBC02D' },
] as const;

const [WIDTH, HEIGHT] = [900, 1200];
/**
 * Rows start at `LEFT`, prices end at `RIGHT`, and `TOP` is the first baseline: the third row,
 * index 2, stands at 270 + 2 × 38.5 = 347.
 */
const [LEFT, RIGHT, TOP, LINE] = [154, 746, 270, 38.5];

function drawLine([text, price]: MenuLine, index: number, accent: string): string {
  const y = TOP + index * LINE;
  // A line without a price is set like a heading, larger and in the accent colour.
  if (price === undefined) {
    return `<text x="${LEFT}" y="${y}" font-family="SofiaSans-Bold" font-size="26" fill="${accent}">${escape(text)}</text>`;
  }
  return `<text x="${LEFT}" y="${y}">${escape(text)}</text><text x="${RIGHT}" y="${y}" text-anchor="end">${price}</text>`;
}

/**
 * All text turns together about the centre, 450 by 600. A name of 26 letters still gets size 44,
 * one of 50 gets 23.
 */
const print = (
  { restaurant, name, lines }: MenuPage,
  { turn, ink, accent }: (typeof CARDS)[number],
): string => {
  // Long names get smaller letters.
  const size = Math.min(44, 1150 / restaurant.length);
  const middle = WIDTH / 2;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}">
    <g transform="rotate(${turn} ${middle} ${HEIGHT / 2})" font-family="Poppins-Regular" font-size="22" fill="${ink}" opacity="0.92">
      <text x="${middle}" y="190" font-family="SofiaSans-ExtraBold" font-size="${size}" text-anchor="middle">${escape(restaurant)}</text>
      <text x="${middle}" y="220" font-family="Poppins-SemiBold" font-size="15" letter-spacing="4" text-anchor="middle" fill="${accent}">${escape(name.toUpperCase())}</text>
      ${lines.map((line, index) => drawLine(line, index, accent)).join('')}
    </g>
  </svg>`;
};

/** A page of a menu as somebody has taken a picture of it. All pages of one menu lie on the same table. */
export async function photographMenu(file: string): Promise<Buffer> {
  const page = menuPageOf(file);
  if (!page) throw notFound('This page of a menu');
  // Menus of one restaurant with successive numbers get successive cards, starting over after
  // four.
  const card = CARDS[(hash(page.restaurant) + page.menu) % CARDS.length]!;
  // Must be done before the SVG is rendered, which names its fonts but doesn't carry them.
  await learnFonts();
  return sharp(join(__dirname, '../../pictures/menus', `${card.name}.webp`))
    .composite([{ input: Buffer.from(print(page, card)) }])
    .png()
    .toBuffer();
}
