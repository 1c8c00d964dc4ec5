const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { join, relative } = require('node:path');
const babelJest = require('babel-jest').default;

const hash = parts => createHash('sha1').update(parts.join('\0')).digest('hex');

const root = join(__dirname, '../..');
const settings = ['package-lock.json', 'babel.config.js', 'jest.config.js', 'scripts/jest/dynamicImport.js'];
const means = hash([process.version, ...settings.map(name => readFileSync(join(root, name), 'utf8'))]);

/** What Babel made of a file serves every checkout on this machine, wherever it lies: the first run pays for all. */
module.exports = {
  createTransformer(options) {
    const transformer = babelJest.createTransformer(options);
    return {
      ...transformer,
      getCacheKey: (text, path, { config, instrument }) =>
        hash([
          means,
          relative(config.rootDir, path),
          text,
          instrument ? 'instrumented' : '',
          process.env.NODE_ENV,
        ]),
      getCacheKeyAsync: undefined,
    };
  },
};
