/*
 * Serves the web pages that the app links to, and the fonts for them. The texts are kept in one
 * table, and a page is drawn from its entry when it is asked for. Two of the pages can be reached
 * both under /pages and at the root. Nothing here reads or changes the world.
 */
import { createReadStream } from 'node:fs';

import type { FastifyReply } from 'fastify';

import { appFonts, fontFile } from '../data/appFonts';
import { notFound } from '../http/refusal';
import { drawWebPage, type WebPage } from '../rules/pages/drawWebPage';
import type { Feature } from '../sandbox';

/**
 * The key is the last piece of the page's path. Each entry in `parts` is a heading with the text
 * below it, and a page without any has just its title and lead. `cancellation` and `faq` are also
 * named by the static addresses in listings.ts.
 */
const PAGES: Record<string, WebPage> = {
  faq: {
    title: 'Questions and answers',
    lead: 'What people ask us most.',
    parts: [
      ['Where is my order?', 'Open the order and follow your rider on the way to you.'],
      ['How do I use tokens?', 'Switch them on in your cart. Ten tokens are worth one rupee.'],
      ['Can I order for later?', 'Tap the clock above the restaurants and choose a slot.'],
    ],
  },
  cancellation: {
    title: 'Cancellation policy',
    lead: 'Plans change. This is how it works with food.',
    parts: [
      ['Before the restaurant accepts', 'You can cancel your order free of charge.'],
      ['After that', 'The food is being cooked for you, and the full amount is due.'],
    ],
  },
  'privacy-policy': {
    title: 'Privacy policy',
    lead: 'We keep what we need to bring you your food: your name, number, addresses and orders.',
    parts: [
      ['Who sees it?', 'The restaurant and the rider see what they need for your order.'],
      ['Can I take it back?', 'Delete your account in the app, and your data goes with it.'],
    ],
  },
  rider: {
    title: 'Your order is on its way',
    lead: 'A rider of our delivery partner brings it straight to your door.',
    parts: [],
  },
  'own-shop': {
    title: 'Order from our kitchen',
    lead: 'Call us or come by: this place takes its orders itself.',
    parts: [],
  },
  'community-guidelines': {
    title: 'Community guidelines',
    lead: 'Morsle is a table with room for everybody.',
    parts: [
      ['Be honest', 'Recommend what you have eaten yourself.'],
      ['Be kind', 'Criticise the dish, not the person who cooked it.'],
      ['Be yourself', 'Post your own pictures and your own words.'],
    ],
  },
};

/** The web pages that the app opens inside itself. */
export const pages: Feature = async (app) => {
  const send = (name: string, reply: FastifyReply) => {
    // A plain lookup would also find what objects inherit: /pages/constructor would yield a
    // function instead of a page. The check must come first, since the `!` below relies on it.
    if (!Object.hasOwn(PAGES, name)) throw notFound('This page');
    return reply.type('text/html; charset=utf-8').send(drawWebPage(PAGES[name]!));
  };

  app.get<{ Params: { name: string } }>('/pages/:name', async ({ params }, reply) =>
    send(params.name, reply),
  );
  // The ending belongs to the path, so `name` arrives without ".ttf" and is compared with the list
  // as it is.
  app.get<{ Params: { name: string } }>('/pages/fonts/:name.ttf', async ({ params }, reply) => {
    // Only a name from the list goes on to `fontFile`, so a request can't point at some other
    // file.
    const font = appFonts.find((name) => name === params.name);
    if (!font) throw notFound('This font');
    // The app may keep a font for 3600 seconds, which is an hour. The file is streamed and not
    // read into memory first.
    return reply
      .type('font/ttf')
      .header('cache-control', 'public, max-age=3600')
      .send(createReadStream(fontFile(font)));
  });
  // These two belong to the product's website, in whose place the sandbox stands.
  for (const name of ['privacy-policy', 'community-guidelines']) {
    // The table's key serves as the path too, so both names must remain keys of PAGES.
    app.get(`/${name}`, async (_request, reply) => send(name, reply));
  }
};
