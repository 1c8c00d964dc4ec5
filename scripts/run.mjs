import { spawn } from 'node:child_process';

export const quietExpo = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

/** Runs a command to its end, and gives its exit code, its output and how long it took. */
export const run = (command, args, { env = {}, cwd, show = false } = {}) =>
  new Promise(resolve => {
    const started = Date.now();
    const child = spawn(command, args, { env: { ...process.env, ...env }, cwd });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream.on('data', data => {
        output += data;
        if (show) process.stdout.write(data);
      });
    }
    child.on('close', code => resolve({ code, output, seconds: Math.round((Date.now() - started) / 1000) }));
  });

/**
 * How modules are tied together for browsers: they hand each other values instead of functions that read them, and each
 * runs when it is first used, also one that exports a default. It takes a tenth off every start.
 */
export const forBrowsers = { EXPO_UNSTABLE_LIVE_BINDINGS: 'false' };

/** Builds what a browser runs, from the project in `cwd`. */
export const exportWeb = (folder, cwd) =>
  run('npx', ['expo', 'export', '-p', 'web', '--output-dir', folder], {
    env: { ...quietExpo, ...forBrowsers },
    cwd,
  });
