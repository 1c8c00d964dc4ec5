const { env } = process;
const environments = ['local', 'staging', 'production'];

/** What is only for staff must not get into the hands of users: a build whose settings would let it stops. */
module.exports = function checkEnvironment() {
  const name = env.EXPO_PUBLIC_ENV;
  if (name && !environments.includes(name))
    throw new Error(`EXPO_PUBLIC_ENV is "${name}": it must be one of ${environments.join(', ')}.`);
  if (!name && (env.BUILD_NUMBER || env.UPDATE_LABEL))
    throw new Error('EXPO_PUBLIC_ENV is missing: a build for others must say whom it is for.');
  if (name !== 'production') return;
  if (env.EXPO_PUBLIC_PAW_GATE === 'true')
    throw new Error('EXPO_PUBLIC_PAW_GATE is on: users have no use for the staff’s menu.');
  if (env.EXPO_PUBLIC_PAWGATE_AUTHENTICATION_TOKEN)
    throw new Error('EXPO_PUBLIC_PAWGATE_AUTHENTICATION_TOKEN is set: every user would get the staff’s key.');
};
