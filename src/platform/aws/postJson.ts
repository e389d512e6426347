export interface AwsRequest {
  host: string;
  path: string;
  headers: Record<string, string>;
  body: string;
}

const TIMEOUT_MS = 60_000;

/** How many milliseconds AWS's clock is ahead of the phone's. */
let clockLead = 0;

/**
 * Returns the current time by AWS's clock, because AWS rejects requests that are signed with a wrong time.
 */
export const getServiceTime = () => new Date(Date.now() + clockLead);

/**
 * Sends a request to AWS and returns the parsed response. Throws an error with the response's text if AWS
 * rejects the request.
 */
export async function postJson<Body>({host, path, headers, body}: AwsRequest): Promise<Body> {
  // Without a timeout, Android would wait forever on a lost connection.
  const signal = AbortSignal.timeout(TIMEOUT_MS);
  const response = await fetch(`https://${host}${path}`, {method: 'POST', headers, body, signal});
  const text = await response.text();
  clockLead = Date.parse(response.headers.get('date') ?? '') - Date.now() || 0;
  if (!response.ok) {
    throw new Error(`${host} answered ${response.status}: ${text}`);
  }
  return JSON.parse(text || '{}');
}
