const { env } = process;

/** The local backend stands in for them all. Elsewhere their pages would not be found. */
const needed = [
  'BASE_API_URL',
  'HELP_CENTRE_URL',
  'WEBSITE_URL',
  'DWOLLA_URL',
  'UK_OFFBOARDING_URL',
  'SURVEY_URL',
];

/** A phone's app that was not told where its backend is looks for it on the phone. Only a local build may do so. */
module.exports = function checkBackend() {
  const isLocal = (env.EXPO_PUBLIC_ENV || 'local') === 'local' && !env.UPDATE_LABEL;
  const missing = needed.map(name => `EXPO_PUBLIC_${name}`).filter(name => !env[name]);
  if (!isLocal && missing.length)
    throw new Error(
      `${missing.join(', ')} missing: what is not a local build must know where its pages are.`,
    );
};
