/** The URL of the app, which the script that runs the journeys has set. */
export const appUrl = process.env.TAVU_ADDRESS ?? 'http://localhost:8080';

interface Request {
  token?: string;
  body?: unknown;
  headers?: Record<string, string>;
}

/** Sends a request directly to the back end, without using the app. */
export async function callBackEnd(
  method: string,
  path: string,
  {token, body, headers}: Request = {},
) {
  const response = await fetch(`${appUrl}/api/${path}`, {
    method,
    headers: {...(token && {Authorization: `Bearer ${token}`}), ...headers},
    body: typeof body === 'string' ? body : JSON.stringify(body),
  });
  const text = await response.text();
  return {status: response.status, data: text ? JSON.parse(text) : undefined};
}

/** Confirms a phone number, and returns the token for logging in or signing up with it. */
export async function confirmPhone(number: string): Promise<string> {
  const body = {phoneNumber: {number, countryIso2: 'MX'}, code: '12345'};
  const {data} = await callBackEnd('PUT', 'code/confirm', {body});
  return data.token;
}

/** Logs in, and returns the token of the session. */
export async function logIn(phone: string, pin = '2580'): Promise<string> {
  const token = await confirmPhone(phone);
  const {data} = await callBackEnd('POST', 'login/pin', {token, body: {pin}});
  return data.token;
}
