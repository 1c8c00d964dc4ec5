/*
 * Draws the app's pictures as SVG text and serves them, along with moving pictures read from disk.
 * Logos, scenes and covers are drawn once, when the module loads, and looked up by name after
 * that; card logos and story pages are drawn when they are asked for. Whichever way a drawing
 * comes about, it leaves through one function, which turns a missing one into a 404. The addresses
 * built for purchases have to match the routes at the end, since nothing else ties the two
 * together.
 */
import { existsSync, readFileSync } from 'node:fs';
import { type BackendModule, type Call, open, refuse, reply } from './backend';
import { categories } from './money/ledger/categories';
import { lives } from './money/ledger/lives';
import { merchants } from './money/ledger/merchants';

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
/**
 * Only what the choice of an icon needs. The category is required because it is the fallback: a
 * purchase without a merchant, or with one marked hasNoLogo, still gets an address.
 */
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

/** Covers for what people save for: the look of a scene, what they find it by, and who took it. */
const photo = (look: readonly [string, string, string], by: string, words = '') => ({ look, by, words });
/**
 * A key becomes part of an address: umbrella is drawn as photo-umbrella and served at
 * pictures/photo-umbrella.svg. Renaming a key therefore breaks addresses that were handed out
 * before.
 */
export const photos = {
  umbrella: photo(['☂️', '#1e3a5f', '#8ab6d6'], 'Ines Lind', 'rain rainy storm emergency'),
  sofa: photo(['🛋️', '#6d4c41', '#e6c9a8'], 'Bo Marsh', 'home rest break'),
  beach: photo(['🏖️', '#0096c7', '#ffe8a3'], 'Ines Lind', 'holiday vacation sea sun travel trip'),
  mountains: photo(['🏔️', '#3d5a80', '#e0fbfc'], 'Tomas Vey', 'holiday travel hike snow ski trip'),
  plane: photo(['✈️', '#457b9d', '#f1faee'], 'Tomas Vey', 'holiday vacation travel flight trip'),
  tent: photo(['🏕️', '#2d6a4f', '#b7e4c7'], 'Bo Marsh', 'camping holiday forest travel trip'),
  concert: photo(['🎸', '#240046', '#e0aaff'], 'Nadia Roux', 'music festival tickets guitar'),
  party: photo(['🎉', '#d00070', '#ffc8dd'], 'Nadia Roux', 'birthday celebration wedding'),
  wedding: photo(['💍', '#b08968', '#fefae0'], 'Ines Lind', 'ring marriage love'),
  present: photo(['🎁', '#c1121f', '#ffd6a5'], 'Nadia Roux', 'gift christmas birthday'),
  house: photo(['🏡', '#386641', '#f2e8cf'], 'Bo Marsh', 'home deposit garden'),
  car: photo(['🚗', '#9d0208', '#ffba08'], 'Tomas Vey', 'wheels drive'),
  bike: photo(['🚲', '#005f73', '#94d2bd'], 'Tomas Vey', 'bicycle cycle wheels'),
  laptop: photo(['💻', '#343a40', '#ced4da'], 'Bo Marsh', 'computer tech work'),
  camera: photo(['📷', '#22223b', '#c9ada7'], 'Ines Lind', 'photo tech'),
  dog: photo(['🐶', '#bc6c25', '#fefae0'], 'Nadia Roux', 'puppy pet animal'),
  cat: photo(['🐱', '#5f0f40', '#ffcad4'], 'Nadia Roux', 'kitten pet animal'),
  baby: photo(['🍼', '#8ecae6', '#ffffff'], 'Ines Lind', 'family child'),
  books: photo(['📚', '#582f0e', '#ddb892'], 'Bo Marsh', 'study college school'),
  stars: photo(['✨', '#10002b', '#7b2cbf'], 'Tomas Vey', 'night sky dream'),
} as const;

/**
 * In SVG, y is the baseline and not the middle, so callers pass a value about a third of the font
 * size below the centre: 42 for size 28 in a box 64 high, 195 for size 130 in one 300 high. The
 * content goes into the markup as it is.
 */
const text = (content: string, y: number, size: number) =>
  `<text x="50%" y="${y}" font-family="sans-serif" font-weight="700" font-size="${size}" text-anchor="middle" fill="#fff">${content}</text>`;

const badge = (content: string, color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="64" height="64" viewBox="0 0 64 64"><circle cx="32" cy="32" r="32" fill="${color}"/>${text(content, 42, 28)}</svg>`;

/**
 * The gradient runs from the top left corner to the bottom right one. Giving the same colour twice
 * makes a plain background, as categories and places do.
 */
const scene = ([emoji, from, to]: readonly [string, string, string]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="300" viewBox="0 0 400 300"><defs><linearGradient id="sky" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="400" height="300" fill="url(#sky)"/>${text(emoji, 195, 130)}</svg>`;

/**
 * This runs while the module loads, so text, badge and scene have to be defined above it. The
 * prefixes keep the kinds apart: one merchant key yields both a round merchant- logo and a large
 * place- scene. Where a bank's key turns up in several lives, the last entry wins.
 */
const drawings = new Map<string, string>([
  ...Object.entries(merchants).map(
    ([key, { name, color }]) => [`merchant-${key}`, badge(name[0]!, color)] as const,
  ),
  ...Object.values(lives).flatMap(({ banks }) =>
    banks.map(({ key, name, color }) => [`bank-${key}`, badge(name[0]!, color)] as const),
  ),
  ...Object.entries(scenes).map(([key, parts]) => [`scene-${key}`, scene(parts)] as const),
  ...Object.entries(photos).map(([key, { look }]) => [`photo-${key}`, scene(look)] as const),
  ...Object.values(categories).map(
    ({ id, emoji, color }) => [`category-${id}`, scene([emoji, color, color])] as const,
  ),
  ...Object.entries(merchants).map(
    ([key, { name, color }]) => [`place-${key}`, scene([name[0]!, color, color])] as const,
  ),
  ['roast-logo', badge('🔥', '#7a0019')],
]);
/**
 * The same categories as small round icons, under their bare ids, because they have a route of
 * their own.
 */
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
/** In the shape of a card, or round for those that stand in a square. */
function cardLogo(name = '') {
  // What follows the first hyphen is a variant: visa-rounded gives visa. An empty name gives an
  // empty provider, which is not in the table and ends as a 404.
  const provider = name.split('-')[0]!;
  // A plain lookup would also find what every object inherits, such as constructor, and the
  // destructuring below would then fail.
  if (!Object.hasOwn(cardLogos, provider)) return;
  const [letter, color] = cardLogos[provider]!;
  return name.includes('-rounded') ? badge(letter, color) : card(letter, color);
}
const card = (content: string, color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="100" height="64" viewBox="0 0 100 64"><rect width="100" height="64" rx="8" fill="${color}"/>${text(content, 43, 32)}</svg>`;

/** The story about the card that builds credit, page by page: what it says, a picture, and the colours behind. */
const cardStory: Record<string, StoryLook> = {
  1: [
    ['Meet the card', 'that builds', 'credit'],
    ['💳', '#341cff', '#ca8bfc'],
  ],
  2: [
    ['You put money', 'on it. Any', 'amount.'],
    ['🐷', '#21248d', '#8a9efb'],
  ],
  3: [
    ['You spend it', 'on what you', 'buy anyway'],
    ['🍩', '#ca8bfc', '#ff7a84'],
  ],
  4: [
    ['We tell the', 'bureaus that', 'you pay on time'],
    ['📈', '#00b26b', '#21248d'],
  ],
  disclaimer_5: [
    ['Subject to', 'approval. Issued', 'by WebBank.'],
    ['🤝', '#21248d', '#341cff'],
  ],
};
/** How statements get paid by themselves. */
const autopayStory: Record<string, StoryLook> = {
  1: [
    ['You put cash', 'in your security', 'deposit'],
    ['🍔', '#4c50f6', '#ca8bfc'],
  ],
  2: [
    ['You spend. On', 'the 1st, there’s', 'a statement'],
    ['🧾', '#ca8bfc', '#ff7a84'],
  ],
  3: [
    ['The deposit', 'pays it. You', 'do nothing'],
    ['🦩', '#00b26b', '#21248d'],
  ],
  4: [
    ['Never late.', 'Your credit score', 'notices'],
    ['📈', '#341cff', '#00b26b'],
  ],
};
/**
 * SVG text doesn't wrap, so the lines are broken by hand. The page sets them 52 apart from 200
 * down, so three lines stand at 200, 252 and 304, above the emoji at 580.
 */
export type StoryLook = [lines: string[], look: [emoji: string, from: string, to: string]];
/** A picture that fills a phone. */
export const storyPage = ([lines, [emoji, from, to]]: StoryLook) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="828" height="1792" viewBox="0 0 414 896"><defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="414" height="896" fill="url(#sky)"/>${lines.map((line, index) => text(line, 200 + index * 52, 44)).join('')}${text(emoji, 580, 170)}</svg>`;

/**
 * Takes undefined so that callers can hand over the result of a lookup unchecked.
 */
export function sendDrawing(drawing?: string) {
  if (!drawing) throw refuse(404);
  return reply(drawing, {
    headers: { 'content-type': 'image/svg+xml', ...cached },
  });
}

function sendStory(story: Record<string, StoryLook>, name = '') {
  // Object keys are strings, so page "1" from the address finds the entry written as 1.
  const look = Object.hasOwn(story, name) ? story[name] : undefined;
  return sendDrawing(look && storyPage(look));
}

/**
 * A day in seconds: a changed drawing may take that long to reach whoever has the old one. It can
 * stand below sendDrawing because it is read only when a request comes.
 */
const cached = { 'cache-control': 'public, max-age=86400' };

/** Moving pictures and videos are files: those in scripts/art/pictures draw them. */
function sendMoving(name = '', type = 'image/webp') {
  // The second half of the type is also the file's ending: video/mp4 looks for .mp4. The path is
  // relative, so it depends on the directory that the process was started in.
  const file = `backend/movingPictures/${name}.${type.split('/')[1]}`;
  // Without dots and slashes a name can't lead out of the folder. The pattern is tested first, so
  // the disk isn't asked about a name that fails it, an empty one included.
  if (!/^[\w-]+$/.test(name) || !existsSync(file)) throw refuse(404);
  return reply(readFileSync(file), { headers: { 'content-type': type, ...cached } });
}

/**
 * Some addresses end in .png but are answered with SVG; the content type says so. An unknown
 * category gets a duck instead of a 404, so a purchase still has an icon.
 */
export const pictures: BackendModule = () => ({
  'GET pictures/:name.svg': open(({ params }) => sendDrawing(drawings.get(params.name!))),
  'GET images/roundup/:name.webp': open(({ params }) => sendMoving(params.name)),
  'GET videos/:name.mp4': open(({ params }) => sendMoving(params.name, 'video/mp4')),
  'GET images/providers/provider-:name.png': open(({ params }) => sendDrawing(cardLogo(params.name))),
  'GET images/stories/card_upsell_story_side_c_:page.png': open(({ params }) =>
    sendStory(cardStory, params.page),
  ),
  'GET images/stories/auto_payments_:page.png': open(({ params }) => sendStory(autopayStory, params.page)),
  'GET category_icons/:id.svg': open(({ params }) =>
    sendDrawing(categoryDrawings.get(params.id!) ?? badge('🦆', '#7766f1')),
  ),
});
