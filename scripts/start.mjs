// Runs the app in the browser against its local backend:
//   npm start             at http://localhost:8080
//   PORT=9000 npm start   elsewhere (the bundler takes one after it)
//   HOST=my-laptop.local npm start   also for phones in the same network
// Where a port is in use, it takes the next ones.
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { install } from './install.mjs';
import { forBrowsers } from './run.mjs';

install();

const isFree = port =>
  new Promise(resolve => {
    const probe = createServer().listen(port);
    probe.once('listening', () => probe.close(() => resolve(true)));
    probe.once('error', () => resolve(false));
  });

const findFree = async port => ((await isFree(port)) ? port : findFree(port + 1));

/** Where iPhones look for the scripts, unless their build was told otherwise. */
const IPHONES_PORT = 8081;
const port = await findFree(Number(process.env.PORT ?? 8080));
// Only with a name for it do other devices reach this machine: the server in front, never the bundler itself.
const scriptsPort = process.env.HOST && port !== IPHONES_PORT ? IPHONES_PORT : undefined;
const bundlerPort = await findFree(Math.max(port, scriptsPort ?? 0) + 1);
const env = {
  ...process.env,
  PORT: String(port),
  BUNDLER_PORT: String(bundlerPort),
  ...(scriptsPort && { SCRIPTS_PORT: String(scriptsPort) }),
  BACKEND_STATE: process.env.BACKEND_STATE ?? `.cache/backend-${port}.json`,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  ...forBrowsers,
  // A mouse has no second finger: the staff's menu has other ways in with this.
  ...(process.env.EXPO_PUBLIC_ENV !== 'production' && { EXPO_PUBLIC_PAW_GATE: 'true' }),
};

const run = (command, args, options) => {
  const child = spawn(command, args, { env, ...options });
  child.on('exit', code => {
    for (const each of children) each.kill();
    process.exit(code ?? 1);
  });
  return child;
};

const children = [
  run('node_modules/.bin/expo', ['start', '--web', '--port', String(bundlerPort), '--localhost'], {
    stdio: ['ignore', 'ignore', 'inherit'],
  }),
  run('node_modules/.bin/tsx', ['watch', '--clear-screen=false', 'backend/serve.ts'], {
    stdio: ['ignore', 'inherit', 'inherit'],
  }),
];
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(0));
process.on('exit', () => {
  for (const child of children) child.kill();
});
