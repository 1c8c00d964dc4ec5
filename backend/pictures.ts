import { type BackendModule, type Call, open, refuse, reply } from './backend';
import { categories } from './money/categories';
import { lives } from './money/lives';
import { merchants } from './money/merchants';

/** The address of a picture, on the host that the call came to. */
export const pictureUrl = (call: Pick<Call, 'headers'>, path: string) =>
  `http://${call.headers.host ?? 'localhost'}/${path}`;

/** A purchase shows the shop's logo, and without a shop its category. */
export const iconOf = (call: Pick<Call, 'headers'>, { merchant, category }: Purchase) =>
  pictureUrl(
    call,
    merchant && !merchant.hasNoLogo
      ? `pictures/merchant-${merchant.key}.svg`
      : `category_icons/${category.id}.svg`,
  );
type Purchase = { merchant?: { key: string; hasNoLogo?: boolean }; category: { id: string } };

/** Large pictures for the chat: an emoji, and the two colours behind it. */
const scenes = {
  welcome: ['🦊', '#341cff', '#ca8bfc'],
  payday: ['🤑', '#00b26b', '#99ffcb'],
  broke: ['🪰', '#21248d', '#8a9efb'],
  savings: ['🐷', '#ff7a84', '#ffd1d5'],
  roast: ['🔥', '#7a0019', '#ff7a00'],
} as const;
export type Scene = keyof typeof scenes;

const text = (content: string, y: number, size: number) =>
  `<text x="50%" y="${y}" font-family="sans-serif" font-weight="700" font-size="${size}" text-anchor="middle" fill="#fff">${content}</text>`;

const badge = (content: string, color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="64" height="64" viewBox="0 0 64 64"><circle cx="32" cy="32" r="32" fill="${color}"/>${text(content, 42, 28)}</svg>`;

const scene = ([emoji, from, to]: readonly [string, string, string]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="300" viewBox="0 0 400 300"><defs><linearGradient id="sky" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="400" height="300" fill="url(#sky)"/>${text(emoji, 195, 130)}</svg>`;

const drawings = new Map<string, string>([
  ...Object.entries(merchants).map(
    ([key, { name, color }]) => [`merchant-${key}`, badge(name[0]!, color)] as const,
  ),
  ...Object.values(lives).flatMap(({ banks }) =>
    banks.map(({ key, name, color }) => [`bank-${key}`, badge(name[0]!, color)] as const),
  ),
  ...Object.entries(scenes).map(([key, parts]) => [`scene-${key}`, scene(parts)] as const),
  ...Object.values(categories).map(
    ({ id, emoji, color }) => [`category-${id}`, scene([emoji, color, color])] as const,
  ),
  ...Object.entries(merchants).map(
    ([key, { name, color }]) => [`place-${key}`, scene([name[0]!, color, color])] as const,
  ),
  ['roast-logo', badge('🔥', '#7a0019')],
]);
const categoryDrawings = new Map<string, string>(
  Object.values(categories).map(({ id, emoji, color }) => [id, badge(emoji, color)]),
);

/** The logos of payment cards, by the names that the app knows them by. */
const cardLogos: Record<string, [letter: string, color: string]> = {
  mastercard: ['M', '#eb5f28'],
  visa: ['V', '#21248d'],
  generic: ['💳', '#6b6b80'],
  creditbuilder: ['F', '#341cff'],
};
const cardLogo = (provider = '') =>
  Object.hasOwn(cardLogos, provider) ? badge(...cardLogos[provider]!) : undefined;

function send(drawing?: string) {
  if (!drawing) throw refuse(404);
  return reply(drawing, {
    headers: { 'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=86400' },
  });
}

export const pictures: BackendModule = () => ({
  'GET pictures/:name.svg': open(({ params }) => send(drawings.get(params.name!))),
  'GET images/providers/provider-:name.png': open(({ params }) => send(cardLogo(params.name?.split('-')[0]))),
  'GET category_icons/:id.svg': open(({ params }) =>
    send(categoryDrawings.get(params.id!) ?? badge('🦆', '#7766f1')),
  ),
});
