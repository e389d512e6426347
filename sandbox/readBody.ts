import type {IncomingMessage} from 'node:http';
import {Refusal} from './operation';

const MAX_BODY_LENGTH = 1_000_000;

async function readText(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  let length = 0;
  for await (const chunk of request) {
    length += chunk.length;
    // Read a body that is too long to its end, because clients don't read the response before they have sent
    // everything.
    if (length <= MAX_BODY_LENGTH) {
      chunks.push(chunk);
    }
  }
  if (length > MAX_BODY_LENGTH) {
    throw new Refusal(413);
  }
  return Buffer.concat(chunks).toString();
}

export async function readBody(request: IncomingMessage): Promise<Record<string, unknown>> {
  const text = await readText(request);
  let body: unknown;
  try {
    body = text ? JSON.parse(text) : {};
  } catch {
    throw new Refusal(400, {message: 'The body is not JSON.'});
  }
  if (typeof body !== 'object' || !body || Array.isArray(body)) {
    throw new Refusal(400, {message: 'The body is not an object.'});
  }
  return body as Record<string, unknown>;
}
