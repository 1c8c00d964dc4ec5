// Draws the app's icons: writes src/ui/icons/generated/ from the tables in vector.ts and line.ts.
//   npx tsx scripts/art/icons/build.ts      (after npm install in scripts/art)
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import svgpath from 'svgpath';
import { LineIconName } from '../../../src/ui/icons/LineIconName';
import { SVGName } from '../../../src/ui/icons/SVGName';
import { type FlatShape, flatten } from './flatten';
import { lineIcons } from './line';
import { vectorIcons } from './vector';

/**
 * The slash at the end matters: without it, names resolved against this URL would land beside the
 * folder instead of in it.
 */
const out = new URL('../../../src/ui/icons/generated/', import.meta.url);
// Clears the folder so that a removed or renamed icon leaves no file behind. An error further down
// therefore leaves the folder incomplete until a run succeeds.
rmSync(out, { recursive: true, force: true });
mkdirSync(new URL('vector/', out), { recursive: true });
const write = (file: string, text: string) =>
  writeFileSync(new URL(file, out), `// Made by scripts/art/icons/build.ts\n${text}`);

/**
 * CHAT_BUBBLE becomes ChatBubble. An empty word, as from a double underscore, would throw.
 */
const upperCamel = (words: string[]) =>
  words.map(word => word[0]!.toUpperCase() + word.slice(1).toLowerCase()).join('');
/**
 * Keys whose drawing has another name than the rule gives: TICK_THIN_CIRCLE would become
 * TickThinCircle. The name serves as both file name and export.
 */
const irregular: Record<string, string> = {
  TICK_THIN_CIRCLE: 'ThinTickCircle',
  BANG_ICON: 'Bang',
  ROLLER_SKATES: 'Rollerskates',
};
const vectorDrawing = (key: string) => irregular[key] ?? upperCamel(key.split('_'));
/**
 * The keys say CALENDER while the drawings say Calendar, so CALENDER_ADD becomes CalendarAdd.
 */
const lineDrawing = (key: string) => upperCamel(key.replace('CALENDER', 'CALENDAR').split('_'));

const drawn = new Map<string, string>();
/**
 * Stops the build when two keys have the same art. Only identical text counts, so drawings that
 * differ in a single digit both pass.
 */
function register(key: string, art: string) {
  const twin = drawn.get(art);
  if (twin) throw new Error(`${key} looks like ${twin}`);
  drawn.set(art, key);
}

/** "fillColor:strokeColor:#000000" → the inputs in their order, then the drawing's own colour. */
const paint = (text: string) =>
  text.includes(':')
    ? `[${text
        .split(':')
        .map(part => `'${part}'`)
        .join(', ')}]`
    : `'${text}'`;
/**
 * Decides between a number and a quoted string: 1.5 is written bare, while a dash pattern such as
 * "2 4" or a colour keeps its quotes.
 */
const isPlain = (value: string) => /^-?[\d.]+$/.test(value) && !value.includes(' ');

/**
 * Writes one shape as the inside of an object literal. Stroke settings go when there is no stroke
 * to use them, and `butt` goes because it is SVG's default line cap.
 */
const shape = (flat: FlatShape) =>
  Object.entries(flat)
    .filter(
      ([name, value]) =>
        !(name === 'stroke-width' && !flat.stroke) &&
        !(name.startsWith('stroke-line') && !flat.stroke) &&
        value !== 'butt',
    )
    .map(([name, value]) => {
      // Turns stroke-width into strokeWidth.
      const prop = name.replace(/-(\w)/g, (_, letter) => letter.toUpperCase());
      if (prop === 'fill' || prop === 'stroke') return `${prop}: ${paint(value)}`;
      return `${prop}: ${isPlain(value) ? Number(value) : `'${value}'`}`;
    })
    .join(', ');

// A browser fetches drawings when they are first shown, as the start needs none but the logo: each large one by itself,
// the small ones together.
const LOGO = ['CHAT_BUBBLE', 'FENU_LOGO'];
/**
 * Counted in characters of the generated shapes text, not in bytes of the built file.
 */
const LARGE = 700;
const small: string[] = [];

// This loop also fills `small`, which `whenShown` and smallDrawings.ts read, so it must finish
// before the tables are written.
for (const [key, { size, svg, isUnscaled }] of Object.entries(vectorIcons)) {
  const shapes = flatten(svg).map(flat => `    { ${shape(flat)} },\n`);
  if (shapes.join('').length <= LARGE) small.push(key);
  register(key, shapes.join(''));
  write(
    `vector/${vectorDrawing(key)}.tsx`,
    `import { type Art, Artwork, type DrawingProps } from '../../Artwork';

const art: Art = {
  size: [${size.join(', ')}],${isUnscaled ? '\n  isUnscaled: true,' : ''}
  shapes: [
${shapes.join('')}  ],
};

export const ${vectorDrawing(key)} = (props: DrawingProps) => <Artwork art={art} {...props} />;
`,
  );
}

/**
 * Gives source text, not a function: `require` sits inside an arrow function, so the drawing's
 * module runs at the first call.
 */
const now = (key: string) => `() => require('./vector/${vectorDrawing(key)}').${vectorDrawing(key)}`;
/**
 * Passes the size along with the loader, so it is known before the drawing has arrived. A small
 * icon gives `later([24, 24], small, 'Bang')`, where the name picks the export out of the shared
 * module.
 */
const whenShown = (key: string) => {
  const [width, height] = vectorIcons[key as keyof typeof SVGName].size;
  const drawing = vectorDrawing(key);
  const load = small.includes(key) ? 'small' : `() => import('./vector/${drawing}')`;
  return `later([${width}, ${height}], ${load}, '${drawing}')`;
};
/**
 * Goes through SVGName rather than `vectorIcons`: a drawing without an entry there gets its file
 * but no place in the table.
 */
const table = (load: (key: string) => string) =>
  `export const drawings: Record<SVGName, () => Drawing> = {
${Object.entries(SVGName)
  .map(([key, name]) => `  ${name}: ${load(key)},\n`)
  .join('')}};
`;

write(
  'vector.ts',
  `import type { Drawing } from '../Artwork';
import type { SVGName } from '../SVGName';

// Each drawing is evaluated when it is first shown.
${table(now)}`,
);
write(
  'vector.web.ts',
  `import { later } from '../later';

const small = () => import('./smallDrawings');

// Only the logo is here. The others come when they are first shown.
${table(key => (LOGO.includes(key) ? now(key) : whenShown(key)))}`,
);
write(
  'smallDrawings.ts',
  small.map(key => `export { ${vectorDrawing(key)} } from './vector/${vectorDrawing(key)}';\n`).join(''),
);

/**
 * Relative commands keep the numbers short, and three decimals are kept. The rounded path is what
 * gets registered, so icons that differ only beyond that count as the same.
 */
const lines = Object.entries(LineIconName).map(([key, name]) => {
  const path = svgpath(lineIcons[key as keyof typeof LineIconName]);
  const d = path.rel().round(3).toString();
  register(key, d);
  return { name, drawing: lineDrawing(key), d };
});

write(
  'line.tsx',
  `import { LineArtwork, type LineDrawing, type LineDrawingProps } from '../LineArtwork';
import type { LineIconName } from '../LineIconName';

${lines.map(({ drawing, d }) => `const ${drawing} = (props: LineDrawingProps) => <LineArtwork d="${d}" {...props} />;\n`).join('')}
export const lineDrawings: Record<LineIconName, LineDrawing> = {
${lines.map(({ name, drawing }) => `  ${name}: ${drawing},\n`).join('')}};
`,
);

console.log(`${Object.keys(vectorIcons).length} vector icons, ${lines.length} line icons`);
