import type { FastifyReply } from 'fastify';

import { notFound } from '../http/refusal';
import type { Feature } from '../sandbox';

const PAGES: Record<string, readonly [title: string, body: string]> = {
  faq: [
    'Questions and answers',
    `<h2>Where is my order?</h2><p>Open the order and follow your rider on the way to you.</p>
    <h2>How do I use tokens?</h2><p>Switch them on in your cart. Ten tokens are worth one rupee.</p>
    <h2>Can I order for later?</h2><p>Tap the clock above the restaurants and choose a slot.</p>`,
  ],
  cancellation: [
    'Cancellation policy',
    `<p>You can cancel free of charge until the restaurant accepts your order.</p>
    <p>After that the food is being cooked for you, and the full amount is due.</p>`,
  ],
  'privacy-policy': [
    'Privacy policy',
    `<p>We keep what we need to bring you your food: your name, number, addresses and orders.</p>
    <h2>Who sees it?</h2><p>The restaurant and the rider see what they need for your order.</p>
    <h2>Can I take it back?</h2><p>Delete your account in the app, and your data goes with it.</p>`,
  ],
  rider: [
    'Your order is on its way',
    '<p>A rider of our delivery partner brings it straight to your door.</p>',
  ],
  'own-shop': [
    'Order from our kitchen',
    '<p>Call us or come by: this place takes its orders itself.</p>',
  ],
  'community-guidelines': [
    'Community guidelines',
    `<p>Morsle is a table with room for everybody.</p>
    <h2>Be honest</h2><p>Recommend what you have eaten yourself.</p>
    <h2>Be kind</h2><p>Criticise the dish, not the person who cooked it.</p>
    <h2>Be yourself</h2><p>Post your own pictures and your own words.</p>`,
  ],
};

/** The web pages that the app opens inside itself. */
export const pages: Feature = async (app) => {
  const send = (name: string, reply: FastifyReply) => {
    const page = Object.hasOwn(PAGES, name) && PAGES[name];
    if (!page) throw notFound('This page');
    const [title, body] = page;
    return reply.type('text/html; charset=utf-8').send(`<!doctype html>
<html lang="en"><meta name="viewport" content="width=device-width"><title>${title}</title>
<style>body{font:16px/1.5 system-ui,sans-serif;margin:24px;color:#1b1b1b;max-width:40em}h1{font-size:1.5em;line-height:1.25}h2{font-size:1.1em}</style>
<h1>${title}</h1>${body}</html>`);
  };

  app.get<{ Params: { name: string } }>('/pages/:name', async ({ params }, reply) =>
    send(params.name, reply),
  );
  // These two belong to the product's website, in whose place the sandbox stands.
  for (const name of ['privacy-policy', 'community-guidelines']) {
    app.get(`/${name}`, async (_request, reply) => send(name, reply));
  }
};
