import type {ServerResponse} from 'node:http';

export interface HttpResponse {
  status: number;
  headers: Record<string, string>;
  content: string | Uint8Array;
}

export function send(response: ServerResponse, {status, headers, content}: HttpResponse) {
  response.writeHead(status, headers);
  response.end(content);
}
