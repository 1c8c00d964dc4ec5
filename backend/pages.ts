/*
 * Serves the web pages that open inside the app, with their stylesheet, emoji pictures and sample
 * PDF agreements, all put together as strings. A handler gives its text to article(), which turns
 * it into markup and passes that to page() for the shared frame, the escaped title and the reply.
 * The fixed articles and the unwritten paths become routes when pages is called, while help
 * articles and agreements take their title from the name in the path. withUser stands apart from
 * the routes: it shows something personal only when the backend can tell who is calling.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Backend, type BackendModule, type Call, open, reply } from './backend';
import { type Person, people } from './people';

/**
 * Goes over the text once, so the ampersands that it writes aren't escaped again: & becomes &#38;
 * and stays so. Single quotes are left alone, so an attribute that holds the result needs double
 * quotes around it.
 */
export const escaped = (text: string) =>
  text.replace(/[&"<>]/g, character => `&#${character.charCodeAt(0)};`);

/**
 * Puts the whole font into the stylesheet as base64, so the browser has no font files to ask for.
 * Family and weight have to match what the style below names, or its fallback fonts show.
 */
const face = (family: string, weight: number, file: string) => {
  // A missing file throws here, at a request for the stylesheet and not while the module loads.
  const font = readFileSync(join(__dirname, `../assets/fonts/${file}.ttf`)).toString('base64');
  return `@font-face{font-family:${family};font-weight:${weight};src:url(data:font/ttf;base64,${font})}`;
};

/**
 * Whatever has the class in-app stays hidden until something around it has the class
 * within-app-webview.
 */
const style = `
*{box-sizing:border-box;margin:0}
body{font:16px/1.5 Archivo,system-ui,sans-serif;color:#000;background:#fff;padding:32px 24px 48px;max-width:640px;margin:auto}
.emoji{font-size:56px;line-height:1}
h1{font:900 44px/.95 Heading,Impact,sans-serif;text-transform:uppercase;margin:16px 0;text-wrap:balance}
h2{font-size:18px;margin:28px 0 6px}
p,li{color:#3a3b3e}
p+p{margin-top:12px}
a{color:#341cff}
.card{background:#f1f5ff;border-radius:16px;padding:20px;margin:24px 0}
.card b{display:block;font-size:20px;color:#000}
.row{display:flex;justify-content:space-between;gap:16px;padding:14px 0;border-bottom:1px solid #e6e7e8}
.row span:first-child{flex-shrink:0}
.row span:last-child{color:#676779;text-align:right}
.row+p{margin-top:16px}
button{width:100%;min-height:56px;margin-top:16px;border:0;border-radius:8px;font:700 16px Archivo,system-ui,sans-serif;color:#fff;background:#341cff;cursor:pointer}
button.quiet{color:#341cff;background:#f2f6ff}
:focus-visible{outline:2px solid #341cff;outline-offset:2px}
.field{width:100%;min-height:56px;margin-top:8px;padding:0 16px;border:1px solid #79798b;border-radius:8px;font:inherit}
.in-app{display:none}
.within-app-webview .in-app{display:block}`;

/**
 * The title names the browser tab, and is the heading too unless there is another one. The content
 * is finished markup, not plain text.
 */
type Page = { title: string; emoji?: string; heading?: string; content: string };

/**
 * Title and heading are escaped here, but emoji and content go in as they are, so whoever builds
 * the content escapes the values in it. The tell function in the head is what the buttons of
 * appButton call: they work only on a page that defines it.
 */
export const page = ({ title, emoji, heading = title, content }: Page) =>
  reply(
    `<!doctype html><html lang="en"><head><meta charset="utf-8"><title>Fenu - ${escaped(title)}</title>
<meta name="viewport" content="width=device-width,initial-scale=1"><link rel="stylesheet" href="/pages/style.css">
<script>const tell = message => window.postMessage(JSON.stringify(message), location.origin)</script></head>
<body>${emoji ? `<div class="emoji">${emoji}</div>` : ''}<h1>${escaped(heading)}</h1>${content}</body></html>`,
    { headers: { 'content-type': 'text/html; charset=utf-8' } },
  );

/** A button that the app answers; a browser outside the app doesn't show it. */
export const appButton = (label: string, message: object = {}, look = '') =>
  `<button class="in-app ${look}" onclick="tell(${escaped(JSON.stringify({ type: 'FENU_CLOSE_WEBVIEW', ...message }))})">${label}</button>`;

/**
 * Only the value is escaped; the name goes in as markup. No entries give an empty string.
 */
export const rows = (entries: [string, string][]) =>
  entries
    .map(([name, value]) => `<div class="row"><span>${name}</span><span>${escaped(value)}</span></div>`)
    .join('');

/**
 * Sections are pairs of heading and body, shown in this order. All but the title goes into the
 * page unescaped.
 */
type Article = { title: string; emoji: string; text: string; sections?: [string, string][] };

/**
 * The keys are paths without a leading slash; pages puts "GET " before each to make its route, so
 * a changed key changes the address.
 */
const articles: Record<string, Article> = {
  terms: {
    title: 'Terms',
    emoji: '🤝',
    text: 'The deal between you and Fenu, in words that fit on a phone.',
    sections: [
      ['What you get', 'A look at your money in one place, and somebody who is honest about it.'],
      ['What we ask', 'Be 18 or over, be you, and keep your phone locked.'],
      [
        'What it costs',
        'The basics are free. Plans that cost something say so before you start, and you can cancel them whenever you like.',
      ],
      [
        'What we are not',
        'Fenu isn’t a bank, and nothing that the assistant says is financial advice. Not even the funny bits.',
      ],
      ['Leaving', 'You can delete your account in your profile. We’ll miss you, quietly.'],
    ],
  },
  privacy: {
    title: 'Privacy',
    emoji: '🙈',
    text: 'What we know about you, why, and how to make us forget it.',
    sections: [
      [
        'What we read',
        'Your balances and transactions, from the banks that you connect. We can’t move your money.',
      ],
      ['Why', 'To sort your spending, warn you in time, and tell you what you can afford.'],
      ['Who else sees it', 'The companies that run parts of Fenu, and nobody who wants to sell you a sofa.'],
      ['Your say', 'Ask for a copy of everything, or have it deleted, from your profile.'],
    ],
  },
  'page/privacy-policy': {
    title: 'Your data',
    emoji: '🔍',
    text: 'Every question that we ask when you sign up has a reason.',
    sections: [
      [
        'How and why we collect data',
        'Your name and birthday prove that you are you. Your e-mail address is how you get back in.',
      ],
    ],
  },
  'users/current/gdpr_data_request': {
    title: 'Request your data',
    emoji: '📦',
    text: 'Write to us in the app’s support chat and we’ll send you a copy of all that we hold about you within 30 days.',
  },
  'en/collections/2763459-credit-builder-card-faq-s': {
    title: 'Your card',
    emoji: '💳',
    text: 'What people ask about the card that builds credit, and what we answer.',
    sections: [
      ['What’s my limit?', 'Whatever you’ve put into your security deposit, less what you’ve spent.'],
      ['When do I pay?', 'Your statement comes on the 1st. With autopay on, the deposit pays it by itself.'],
      ['Where’s my plastic?', 'It takes 14 days at most. Until then, the number in the app works online.'],
      [
        'It’s gone!',
        'Freeze it in the app at once. Then order another one: it’s the skull in “Manage card”.',
      ],
      ['I forgot my passcode', 'Tap “I think I forgot the code”. You’ll get a link by e-mail.'],
    ],
  },
  'survey/recurring-amount': {
    title: 'Survey',
    emoji: '🤔',
    text: 'Here people tell us why they’d rather not add money regularly. On your own computer nobody reads it.',
  },
  'help/leaving-the-uk': {
    title: 'Fenu is leaving the UK',
    emoji: '🇬🇧',
    text: 'It’s not you, it’s us. You can use the app until your account closes, and take your data with you.',
  },
  'legal/tos': {
    title: 'Wallet terms',
    emoji: '👛',
    text: 'Your wallet is kept by a payments company. These are the terms between you and them.',
  },
  'legal/privacy': {
    title: 'Wallet privacy',
    emoji: '🔐',
    text: 'The payments company that keeps your wallet checks who you are, because the law asks it to.',
  },
};

const article = ({ title, emoji, text, sections = [] }: Article) => {
  // Makes an anchor, so that a link can lead straight to a section: "What it costs" becomes
  // "what-it-costs". Punctuation turns into hyphens too, as in "what-s-my-limit-", so a reworded
  // heading breaks links to the old one.
  const toId = (heading: string) => heading.toLowerCase().replace(/\W+/g, '-');
  const parts = sections.map(([heading, body]) => `<h2 id="${toId(heading)}">${heading}</h2><p>${body}</p>`);
  return page({ title, emoji, content: `<p>${text}</p>${parts.join('')}${appButton('Got it')}` });
};

/** "5317270-fenu-referral-scheme" */
const toTitle = (name: string) => {
  // Only digits with a hyphen after them are dropped, and only at the start, so numbers later in
  // the name stay.
  const words = name.replace(/^\d+-/, '').replace(/[-_]/g, ' ');
  // charAt gives an empty string for an empty name, where indexing would give undefined and throw.
  return words.charAt(0).toUpperCase() + words.slice(1);
};

/** Parts of the web app that the local backend has no page for. */
const unwritten = [
  'accounts',
  'smart-budget',
  'profile/payment-methods/subscription/card/add',
  'profile/payment-methods/subscription/card/cvv',
  'profile/payment-methods/subscription/card/cvv/select',
  'profile/payment-methods/subscription/card/cvv/success',
];

/**
 * The title comes from the last part of the path: "profile/payment-methods/subscription/card/add"
 * is headed "Add".
 */
export const unwrittenPage = (path: string) =>
  article({
    title: toTitle(path.split('/').at(-1)!),
    emoji: '🚧',
    text: 'This part of the web app isn’t there when you run Fenu on your own computer.',
  });

/** A document of one page, in plain letters only. */
export function pdf(title: string, lines: string[]) {
  // PDF measures from the bottom left corner, so a greater y is higher up. Parentheses delimit the
  // string, which is why the texts lose theirs before they get here.
  const line = (text: string, size: number, y: number) => `BT /F1 ${size} Tf 50 ${y} Td (${text}) Tj ET`;
  // A long title is smaller: it has to fit beside the margins.
  const titleSize = Math.min(28, Math.floor(840 / title.length));
  // The title stands at 700 and the lines go down from 660 in steps of 20: 660, 640, 620. Lines
  // aren't wrapped, and there is no second page for those that don't fit.
  const text = [
    line(title.replace(/[^\w ]/g, ''), titleSize, 700),
    ...lines.map((each, index) => line(each.replace(/[()\\]/g, ''), 12, 660 - 20 * index)),
  ].join('\n');
  // An object's number is its place in this list plus one, and references such as "4 0 R" count on
  // that. Whoever inserts or moves an object has to renumber them.
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 792]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>',
    `<</Length ${text.length}>>stream\n${text}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica-Bold>>',
  ];
  // Lengths are counted in characters but PDF wants bytes. The two agree only for ASCII, hence the
  // plain letters.
  let written = '%PDF-1.4\n';
  // Appends the objects to the file and collects their entries for the cross-reference table in
  // one go, so the order of the list matters.
  const places = objects.map((object, index) => {
    // Has to be read before the object is appended, since it is where the object begins. The first
    // one begins at 9, right after the header and its line break.
    const place = written.length;
    written += `${index + 1} 0 obj${object}endobj\n`;
    // An entry has to be exactly 20 bytes long, the space before the line break included, because
    // readers find entries by counting.
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  // One more than the objects, for the free entry 0 with which the table has to begin: 6 for these
  // 5.
  const count = objects.length + 1;
  // Nothing has been added to the written part since the last object, so its length is where the
  // word xref begins, which startxref has to tell.
  return `${written}xref\n0 ${count}\n0000000000 65535 f \n${places.join('')}trailer<</Size ${count}/Root 1 0 R>>\nstartxref\n${written.length}\n%%EOF`;
}

/**
 * One handler for both agreement routes; whatever the name, there is a document, titled after it.
 */
const agreement = open(({ params }) =>
  reply(pdf(toTitle(params.name!), ['This is a sample: your agreement would stand here.']), {
    headers: { 'content-type': 'application/pdf' },
  }),
);

/** The web app's pages that open inside the app. They know the user by the session cookie. */
export const pages: BackendModule = () => {
  // Articles are built at each request, not here. The stylesheet and the emoji may be cached for
  // 86,400 seconds, a day, so a browser can go on showing an old style that long.
  return {
    'GET pages/style.css': open(() =>
      reply(
        [
          face('Archivo', 400, 'Archivo-Regular'),
          face('Archivo', 700, 'Archivo-Bold'),
          face('Heading', 900, 'Heading-Black'),
          style,
        ].join('\n'),
        { headers: { 'content-type': 'text/css', 'cache-control': 'public, max-age=86400' } },
      ),
    ),

    'GET pages/emoji/:emoji.svg': open(({ params }) =>
      reply(
        `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256" viewBox="0 0 256 256"><text x="50%" y="200" font-size="190" text-anchor="middle">${escaped(params.emoji!)}</text></svg>`,
        { headers: { 'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=86400' } },
      ),
    ),

    'GET agreements/:name.pdf': agreement,
    'GET pages/agreements/:name.pdf': agreement,

    ...Object.fromEntries(
      Object.entries(articles).map(([path, content]) => [`GET ${path}`, open(() => article(content))]),
    ),
    'GET help/:name': open(({ params }) => helpArticle(params.name!)),
    'GET en/articles/:name': open(({ params }) => helpArticle(params.name!)),
    ...Object.fromEntries(unwritten.map(path => [`GET ${path}`, open(() => unwrittenPage(path))])),
  };
};

/**
 * Every name gets this page, even one that nobody has linked to. It can be declared below pages
 * because only the handlers use it, and they run once the module has loaded.
 */
const helpArticle = (name: string) =>
  article({
    title: toTitle(name),
    emoji: '🛟',
    text: 'Somebody is still writing this one. Until then, ask us in the app’s support chat: people answer there, every day.',
  });

/**
 * Calls show with the live record, so what show changes on the person is kept. Without a person,
 * show isn't called at all.
 */
export function withUser(backend: Backend, call: Call, show: (person: Person) => object) {
  // A call without a user looks up an empty string, which finds nobody.
  const person = people(backend).find(backend.identify(call).userId ?? '');
  if (person) return show(person);
  return page({
    title: 'Signed out',
    emoji: '🔒',
    heading: 'Who’s there?',
    content: `<p>This page is only for you. Open it from the app, where you’re signed in.</p>${appButton('Close')}`,
  });
}
