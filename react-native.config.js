const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

/** The kits whose settings were missing when the platform's project was made: see app.config.js. */
function leftOutOf(file) {
  const path = join(__dirname, file);
  const [, kits = ''] =
    (existsSync(path) && /leftOutKits(?:=|": ")([^"\n]*)/.exec(readFileSync(path, 'utf8'))) || [];
  return kits.split(',').filter(Boolean);
}

const dependencies = {};
const leaveOut = (platform, file) => {
  for (const kit of leftOutOf(file)) {
    dependencies[kit] = { platforms: { ...dependencies[kit]?.platforms, [platform]: null } };
  }
};
leaveOut('android', 'android/gradle.properties');
leaveOut('ios', 'ios/Podfile.properties.json');

module.exports = { dependencies };
