/*
 * Runs the checks on who may ask this machine for what against tables of headers and paths.
 * Nothing is started or sent: each row is one call and its expected answer.
 */
import { isLiveReload, isOwnersPage, isWelcome } from './callers';

const page = { host: 'localhost:8080', origin: 'http://localhost:8080' };

// `URL` lowercases host names, so `Laptop.home` matches `laptop.home`. The origin `null` doesn't
// parse and so equals no host, and without a host no name is left to accept.
it.each([
  ['the app’s page', page, true],
  ['a phone on the cable, or curl', { host: 'localhost:8080' }, true],
  ['a phone in the same network', { host: '192.168.1.20:8080' }, true],
  ['one that knows the machine’s own name', { host: 'my-laptop.local:8080' }, true],
  ['one that knows the name given to it', { host: 'Laptop.home:8080' }, true],
  ['a page on IPv6', { host: '[::1]:8080', origin: 'http://[::1]:8080' }, true],
  ['another site', { ...page, origin: 'https://evil.test' }, false],
  ['another app on this machine', { ...page, origin: 'http://localhost:3000' }, false],
  ['a page without a site', { ...page, origin: 'null' }, false],
  ['a name that stands for this machine', { host: 'evil.test:8080' }, false],
  ['a name like its own', { host: 'localhost.evil.test', origin: 'http://localhost.evil.test' }, false],
  ['nothing', {}, false],
])('knows whether to answer %s', (_, headers, answer) => {
  expect(isWelcome(headers, 'laptop.home')).toBe(answer);
});

// Paths are decoded before they are compared: `/%6Ason` becomes `/json`. `/%` can't be decoded,
// and what throws is kept.
it.each([
  ['/json/list', true],
  ['//JSON', true],
  ['/%6Ason', true],
  ['http://localhost/json', true],
  ['/inspector/debug?page=1', true],
  ['/open-url', true],
  ['/_expo/plugins', true],
  ['/%', true],
  ['/', false],
  ['/src/app/entry.bundle?platform=ios', false],
  ['/assets/?unstable_path=./assets/json.png', false],
])('keeps %s for the machine itself: %s', (path, isKept) => {
  expect(isOwnersPage(path)).toBe(isKept);
});

// `/hot` must be followed by a query or by nothing, so `/hot/../message` fails at its second
// slash.
it.each([
  ['/hot', true],
  ['/hot?platform=ios', true],
  ['/hot/../message', false],
  ['/message', false],
  ['/inspector/device?name=x', false],
])('lets phones in the network listen at %s: %s', (path, isOpen) => {
  expect(isLiveReload(path)).toBe(isOpen);
});
