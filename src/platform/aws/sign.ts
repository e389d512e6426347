import {CryptoDigestAlgorithm, digest} from 'expo-crypto';
import type {Credentials} from './guestCredentials';
import type {AwsRequest} from './postJson';

const ALGORITHM = 'AWS4-HMAC-SHA256';
const BLOCK_LENGTH = 64;

const encode = (text: string) => new TextEncoder().encode(text);

const sha256 = async (bytes: Uint8Array<ArrayBuffer>) =>
  new Uint8Array(await digest(CryptoDigestAlgorithm.SHA256, bytes));

const toHex = (bytes: Uint8Array) =>
  Array.from(bytes, byte => byte.toString(16).padStart(2, '0')).join('');

/** Returns the HMAC-SHA256 of the text. The key must not be longer than `BLOCK_LENGTH`. */
async function hmac(key: Uint8Array, text: string) {
  const pad = (value: number) =>
    Array.from({length: BLOCK_LENGTH}, (_, index) => (key[index] ?? 0) ^ value);
  const inner = await sha256(Uint8Array.from([...pad(0x36), ...encode(text)]));
  return sha256(Uint8Array.from([...pad(0x5c), ...inner]));
}

interface SigningOptions {
  service: string;
  region: string;
  credentials: Credentials;
  time: Date;
}

/** Returns the request with the headers that authenticate it, using version 4 of AWS's signatures. */
export async function sign(
  {host, path, headers, body}: AwsRequest,
  {service, region, credentials, time}: SigningOptions,
): Promise<AwsRequest> {
  const timestamp = time.toISOString().replace(/[-:]|\.\d+/g, '');
  const scope = [timestamp.slice(0, 8), region, service, 'aws4_request'];
  const newHeaders: Record<string, string> = {
    ...headers,
    'x-amz-date': timestamp,
    'x-amz-security-token': credentials.sessionToken,
  };
  const signedHeaders = Object.entries({...newHeaders, host}).sort(([a], [b]) => (a < b ? -1 : 1));
  const signedNames = signedHeaders.map(([name]) => name).join(';');
  const canonicalRequest = [
    'POST',
    path,
    '',
    ...signedHeaders.map(([name, value]) => `${name}:${value}`),
    '',
    signedNames,
    toHex(await sha256(encode(body))),
  ].join('\n');
  const text = [
    ALGORITHM,
    timestamp,
    scope.join('/'),
    toHex(await sha256(encode(canonicalRequest))),
  ].join('\n');

  let signature = encode(`AWS4${credentials.secretAccessKey}`);
  for (const part of [...scope, text]) {
    signature = await hmac(signature, part);
  }
  newHeaders.authorization = `${ALGORITHM} Credential=${credentials.accessKeyId}/${scope.join('/')}, SignedHeaders=${signedNames}, Signature=${toHex(signature)}`;
  return {host, path, headers: newHeaders, body};
}
