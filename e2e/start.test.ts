import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openInBrowser } from './app';

test('a visitor opens the app', async t => {
  const { page, errors, ask } = await openInBrowser(t);

  await page.getByText('I already have an account').waitFor();
  const logged = (await ask('log?kind=interaction')).map((entry: any) => entry.record.category);
  assert.ok(logged.includes('app_opened_app'));
  assert.deepEqual(errors, []);
});
