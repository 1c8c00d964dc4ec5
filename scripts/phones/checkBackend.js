const { env } = process;

/** A phone's app that was not told where its backend is looks for it on the phone. Only a local build may do so. */
module.exports = function checkBackend() {
  const isLocal = (env.EXPO_PUBLIC_ENV || 'local') === 'local' && !env.UPDATE_LABEL;
  if (!isLocal && !env.EXPO_PUBLIC_BASE_API_URL)
    throw new Error('EXPO_PUBLIC_BASE_API_URL is missing: what is not a local build must know its backend.');
};
