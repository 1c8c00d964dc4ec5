// Makes the app's sounds:  node scripts/art/sounds/build.mjs
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const assets = join(dirname(fileURLToPath(import.meta.url)), '../../../assets');
const RATE = 22_050;

/** A small bell: what sounds together, as [share of the lowest tone, loudness, seconds until it has nearly gone]. */
const bell = [
  [1, 0.6, 1.3],
  [2.01, 0.35, 0.9],
  [2.76, 0.3, 0.6],
  [4.1, 0.16, 0.3],
  [5.4, 0.1, 0.15],
];
const LOWEST = 1320;
const LENGTH = 1.4;

const ting = Float64Array.from({ length: RATE * LENGTH }, (_, index) => {
  const time = index / RATE;
  const tone = bell.reduce(
    (sum, [pitch, loudness, end]) =>
      sum + loudness * Math.exp((-5 * time) / end) * Math.sin(2 * Math.PI * LOWEST * pitch * time),
    0,
  );
  // No click at the beginning, silence at the end
  return tone * Math.min(1, time / 0.002) * Math.min(1, (LENGTH - time) / 0.1);
});

/** One channel, 16 bits, as loud as it can be without being cut off. */
function toWave(samples) {
  const loudest = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
  const file = Buffer.alloc(44 + samples.length * 2);
  file.write('RIFF', 0);
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(samples.length * 2, 40);
  samples.forEach((sample, index) => {
    file.writeInt16LE(Math.round((sample / loudest) * 0.8 * 32_767), 44 + index * 2);
  });
  return file;
}

mkdirSync(join(assets, 'finStrength/sound'), { recursive: true });
writeFileSync(join(assets, 'finStrength/sound/ting.wav'), toWave(ting));
