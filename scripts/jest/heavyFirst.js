const { readFileSync } = require('node:fs');
const Sequencer = require('@jest/test-sequencer').default;

/** A file that opens the app takes long, however short it is; one that opens all its screens takes longest. */
const weigh = ({ path }) => {
  const text = readFileSync(path, 'utf8');
  return (
    (text.includes('openEveryScreen') ? 1e9 : 0) + (text.split('openApp(').length - 1) * 1e5 + text.length
  );
};

/** Where nothing is known of earlier runs, the heavy files begin first: none is left to run alone at the end. */
module.exports = class extends Sequencer {
  sort(tests) {
    const sorted = super.sort(tests);
    return sorted.some(({ duration }) => duration)
      ? sorted
      : sorted.sort((one, other) => weigh(other) - weigh(one));
  }
};
