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
