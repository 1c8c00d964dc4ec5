import type { pki } from 'node-forge';
import forge from 'node-forge/lib/forge';
import 'node-forge/lib/pem';
import 'node-forge/lib/rsa';
import 'node-forge/lib/sha256';
import { randomness } from '@/platform/randomness';

const toBinary = (bytes: Uint8Array) => String.fromCharCode(...bytes);
// Phones have no source that it knows of: it would make do with the time of day.
const getBytes = (count: number) => toBinary(randomness.bytes(count));
Object.assign(forge.random, { getBytes, getBytesSync: getBytes });

function readKey(pem: string) {
  const [block] = forge.pem.decode(pem);
  return forge.pki.publicKeyFromAsn1(forge.asn1.fromDer(block!.body)) as pki.rsa.PublicKey;
}

/** With PKCS#1 v1.5 padding, in Base64. */
export const encryptPlain = (pem: string, text: string) =>
  forge.util.encode64(readKey(pem).encrypt(text, 'RSAES-PKCS1-V1_5'));

/** With OAEP padding and SHA-256 throughout, in Base64. */
export function encryptOaep(pem: string, text: string) {
  const { sha256 } = forge.md;
  const options = { md: sha256.create(), mgf1: { md: sha256.create() } };
  return forge.util.encode64(readKey(pem).encrypt(text, 'RSA-OAEP', options));
}
