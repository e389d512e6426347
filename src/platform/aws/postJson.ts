export interface AwsRequest {
  host: string;
  path: string;
  headers: Record<string, string>;
  body: string;
}

/** How many milliseconds the services' clock is ahead of the phone's. */
let clockLead = 0;

/**
 * Returns the time by the services' clock, because they reject requests that are signed with a wrong time.
 */
export const getServiceTime = () => new Date(Date.now() + clockLead);

/** Returns the parsed response. If the service rejects the request, throws an error with its text. */
export async function postJson<Body>({host, path, headers, body}: AwsRequest): Promise<Body> {
  const response = await fetch(`https://${host}${path}`, {method: 'POST', headers, body});
  const text = await response.text();
  clockLead = Date.parse(response.headers.get('date') ?? '') - Date.now() || 0;
  if (!response.ok) {
    throw new Error(`${host} answered ${response.status}: ${text}`);
  }
  return JSON.parse(text || '{}');
}
