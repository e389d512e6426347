export interface AwsRequest {
  host: string;
  path: string;
  headers: Record<string, string>;
  body: string;
}

/** By how much the services' clock is ahead of the phone's. */
let clockLead = 0;

/** The services refuse requests that aren't signed with their own time. */
export const getServiceTime = () => new Date(Date.now() + clockLead);

/** Returns the service's answer, or throws an error with its text. */
export async function postJson<Answer>({host, path, headers, body}: AwsRequest): Promise<Answer> {
  const response = await fetch(`https://${host}${path}`, {method: 'POST', headers, body});
  const text = await response.text();
  clockLead = Date.parse(response.headers.get('date') ?? '') - Date.now() || 0;
  if (!response.ok) {
    throw new Error(`${host} answered ${response.status}: ${text}`);
  }
  return JSON.parse(text || '{}');
}
