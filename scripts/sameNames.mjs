// Two files whose names differ in case alone are one file on a Mac, where iPhones are built.
import { execFileSync } from 'node:child_process';

const files = execFileSync('git', ['ls-files'], { encoding: 'utf8', maxBuffer: 1e8 }).trim().split('\n');
// An import names neither the kind of a file nor the system that it is for.
const imported = name => name.replace(/(\.(native|web|ios|android|d))?\.\w+$/, '');

const spellings = new Map();
for (const name of new Set(files.map(imported))) {
  const key = name.toLowerCase();
  spellings.set(key, [...(spellings.get(key) ?? []), name]);
}
const pairs = [...spellings.values()].filter(({ length }) => length > 1);
for (const names of pairs) console.log(names.join(' and '));
process.exitCode = pairs.length ? 1 : 0;
