import { existsSync, mkdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { createServer, type IncomingMessage, request, type ServerResponse } from 'node:http';
import { connect, createServer as createSocketServer } from 'node:net';
import { dirname, extname, join, resolve, sep } from 'node:path';
import { createBackend } from './backend';
import { isLiveReload, isOnThisMachine, isOwnersPage, isWelcome } from './callers';
import { modules } from './modules';
import { people } from './people';
import { BrokenConnection } from './switches';
import { toBody, toIncoming } from './transport';

const port = Number(process.env.PORT ?? 8080);
/** By which other devices know this machine. Without it, none is answered. */
const ownName = process.env.HOST;
/** Where the app's own files come from: a folder with an exported app, or the port of the bundler. */
const appFolder = process.env.APP_FOLDER;
const bundlerPort = Number(process.env.BUNDLER_PORT ?? 8081);
/** One more port to answer at: where phones look for the scripts. */
const scriptsPort = process.env.SCRIPTS_PORT;
const stateFile = process.env.BACKEND_STATE;

const backend = createBackend(modules, {
  print: console.log,
  saved: stateFile && existsSync(stateFile) ? readFileSync(stateFile, 'utf8') : undefined,
});

/** The same backend by another address: so staff can see in a browser what switching servers does. */
const withoutSecond = (path = '/') => path.replace(/^\/second(?=\/)/, '');
/** Pages of the web app that only the phone's app draws: a link to one never opens the app within itself. */
const isDrawnByApp = (path: string) => path.startsWith('/registrations');
const isForBackend = (path: string) => backend.owns(path) || isDrawnByApp(path);

// A browser lets no script set "Cookie" or read "Set-Cookie": the app's browser build uses these names instead.
const COOKIE = 'x-fenu-cookie';
const SET_COOKIE = 'x-fenu-set-cookie';

async function readBody({ headers }: IncomingMessage, bytes: Buffer) {
  const type = headers['content-type'] ?? '';
  if (!type.startsWith('multipart/form-data')) return { body: bytes.toString() };
  const received = new Response(new Uint8Array(bytes), { headers: { 'content-type': type } });
  return { form: (await received.formData()) as unknown as FormData };
}

async function answer(message: IncomingMessage, response: ServerResponse) {
  try {
    const chunks: Buffer[] = [];
    for await (const chunk of message) chunks.push(chunk);
    const { [COOKIE]: cookie, ...headers } = message.headers as Record<string, string>;
    if (cookie !== undefined) headers.cookie = cookie;
    const outgoing = await backend.handle({
      ...toIncoming({
        method: message.method!,
        url: message.url!,
        headers,
        ...(await readBody(message, Buffer.concat(chunks))),
      }),
      isGone: () => message.socket.destroyed,
    });
    const { 'set-cookie': setCookie, ...rest } = outgoing.headers;
    response.writeHead(outgoing.status, {
      'content-type': 'application/json',
      ...rest,
      ...(setCookie && { [SET_COOKIE]: JSON.stringify([setCookie].flat()) }),
    });
    response.end(toBody(outgoing));
    save();
  } catch (error) {
    if (!(error instanceof BrokenConnection)) console.error(error);
    message.socket.destroy();
  }
}

function save() {
  if (!stateFile) return;
  mkdirSync(dirname(stateFile), { recursive: true });
  writeFileSync(stateFile, backend.snapshot());
}

const types: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.webp': 'image/webp',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.ico': 'image/x-icon',
};

/** The file of the app's that an address names. Everything else is its one page, which finds its own way from there. */
function findFile(folder: string, address: string) {
  const page = join(folder, 'index.html');
  try {
    const file = resolve(folder, `.${decodeURIComponent(address)}`);
    return file.startsWith(resolve(folder) + sep) && statSync(file).isFile() ? file : page;
  } catch {
    // Nothing of that name, or no name at all.
    return page;
  }
}

function sendFile(file: string, response: ServerResponse) {
  if (!existsSync(file)) return void response.writeHead(404).end(`There is no app in ${appFolder}.`);
  response.writeHead(200, { 'content-type': types[extname(file)] ?? 'application/octet-stream' });
  response.end(readFileSync(file));
}

const toBundler = ({ method, url: path, headers }: IncomingMessage) => ({
  host: '127.0.0.1',
  port: bundlerPort,
  method,
  path,
  headers,
});

const server = createServer((message, response) => {
  const path = withoutSecond(message.url);
  message.url = path;
  if (!isWelcome(message.headers, ownName))
    return void response.writeHead(403).end('Nobody is answered here under this name, or from other sites.');
  if (isForBackend(path)) return void answer(message, response);
  if (appFolder) return sendFile(findFile(appFolder, path.split('?')[0]!), response);
  if (!isOnThisMachine(message.socket.remoteAddress) && isOwnersPage(path))
    return void response.writeHead(403).end('This is only for the machine that the app is made on.');
  const forwarded = request(toBundler(message), answered => {
    response.writeHead(answered.statusCode!, answered.headers);
    answered.pipe(response);
  });
  forwarded.on('error', () =>
    response
      .writeHead(503, { refresh: '1' })
      .end('The bundler is still starting. The page will open by itself.'),
  );
  return void message.pipe(forwarded);
});

// Live reload speaks over a socket of the bundler's.
server.on('upgrade', (message, socket, head) => {
  const isOpen = isOnThisMachine(message.socket.remoteAddress) || isLiveReload(message.url);
  if (!isWelcome(message.headers, ownName) || !isOpen) return void socket.destroy();
  const target = connect(bundlerPort, '127.0.0.1', () => {
    const headers = Object.entries(message.headers).map(([name, value]) => `${name}: ${value}`);
    target.write(`${message.method} ${message.url} HTTP/1.1\r\n${headers.join('\r\n')}\r\n\r\n`);
    target.write(head);
    target.pipe(socket).pipe(target);
  });
  target.on('error', () => socket.destroy());
  socket.on('error', () => target.destroy());
});

server.on('error', (error: NodeJS.ErrnoException) => {
  console.error(
    error.code === 'EADDRINUSE' ? `Port ${port} is in use. PORT=9000 takes another one.` : error.message,
  );
  process.exit(1);
});

if (scriptsPort)
  createSocketServer(socket => server.emit('connection', socket))
    .on('error', ({ message }) => console.error(`iPhones will find no scripts: ${message}`))
    .listen(Number(scriptsPort));

const isBundlerUp = () =>
  fetch(`http://127.0.0.1:${bundlerPort}`).then(
    ({ ok }) => ok,
    () => false,
  );

server.listen(port, ownName ? undefined : '127.0.0.1', async () => {
  while (!appFolder && !(await isBundlerUp())) await new Promise(after => setTimeout(after, 200));
  const someone = people(backend).find('saver');
  console.log(`
  Fenu runs at http://localhost:${port}

  Sign in as ${someone?.email}, or sign up with any address: the e-mails and codes that the app sends are
  printed here. More people: http://localhost:${port}/_backend/people
`);
});
