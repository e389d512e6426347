/*
 * Writes a complete answer to a Node response: status and headers first, then the content, which
 * ends it.
 */
import type {ServerResponse} from 'node:http';

export interface Answer {
  status: number;
  headers: Record<string, string>;
  content: string | Uint8Array;
}

export function send(response: ServerResponse, {status, headers, content}: Answer) {
  response.writeHead(status, headers);
  response.end(content);
}
