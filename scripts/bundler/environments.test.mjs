// Builds the app for staff and then for users, on the same machine, and searches what users get for what only staff
// may have.
import assert from 'node:assert/strict';
import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { exportWeb } from '../run.mjs';

/**
 * The staff's build has to contain each of these and the users' build none. The first half shows
 * that the search would find them, so a text that is reworded in the app must be changed here too.
 */
const ofStaff = ['Doz Evuz', 'Create custom persona', 'admin/api/v1/testing', 'https://second.fenu.test'];

/** All scripts of a build, as one text. */
async function build(environment, settings = {}) {
  const folder = mkdtempSync(join(tmpdir(), 'fenu-build-'));
  // This changes the environment of the test process itself, and it stays changed for the next
  // build. The menu's switch is therefore emptied each time, and `settings` comes last so that a
  // test can turn it on.
  Object.assign(process.env, {
    EXPO_PUBLIC_ENV: environment,
    EXPO_PUBLIC_BASE_API_URL: `https://${environment}.fenu.test`,
    EXPO_PUBLIC_STAGING_TWO_URL: 'https://second.fenu.test',
    EXPO_PUBLIC_PAW_GATE: '',
    ...settings,
  });
  // A failed build comes back as a code and its output, so a test can also expect the failure.
  const { code, output } = await exportWeb(folder);
  const scripts = readdirSync(folder, { recursive: true }).filter(file => file.endsWith('.js'));
  const text = scripts.map(file => readFileSync(join(folder, file), 'utf8')).join('\n');
  rmSync(folder, { recursive: true });
  return { code, output, text };
}

// The order matters: staging goes first, so that anything the bundler kept from it could turn up
// in the production files.
test('users get nothing of the staff’s menu, whatever was built before', async () => {
  const staff = await build('staging');
  assert.equal(staff.code, 0, staff.output);
  for (const text of ofStaff) assert.ok(staff.text.includes(text), text);

  const users = await build('production');
  assert.equal(users.code, 0, users.output);
  for (const text of [...ofStaff, 'https://staging.fenu.test']) assert.ok(!users.text.includes(text), text);
  // Without this, a build that left no scripts at all would pass the search above.
  assert.ok(users.text.includes('https://production.fenu.test'));
});

test('no build for users has a way into the menu', async () => {
  const { code, output } = await build('production', { EXPO_PUBLIC_PAW_GATE: 'true' });
  assert.notEqual(code, 0);
  // The output has to name the setting, or a build that broke for some other reason would pass
  // too.
  assert.match(output, /EXPO_PUBLIC_PAW_GATE/);
});
