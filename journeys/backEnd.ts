/** Where the app is served. Set by the script that runs the journeys. */
export const address = process.env.TAVU_ADDRESS ?? 'http://localhost:8080';

interface Request {
  token?: string;
  body?: unknown;
  headers?: Record<string, string>;
}

/** Calls the back end without the app. */
export async function callBackEnd(
  method: string,
  path: string,
  {token, body, headers}: Request = {},
) {
  const response = await fetch(`${address}/api/${path}`, {
    method,
    headers: {...(token && {Authorization: `Bearer ${token}`}), ...headers},
    body: typeof body === 'string' ? body : JSON.stringify(body),
  });
  const text = await response.text();
  return {status: response.status, answer: text ? JSON.parse(text) : undefined};
}

/** The token that a confirmed phone number gives: to log in with, or to sign up. */
export async function confirmPhone(number: string): Promise<string> {
  const body = {phoneNumber: {number, countryIso2: 'MX'}, code: '12345'};
  const {answer} = await callBackEnd('PUT', 'code/confirm', {body});
  return answer.token;
}

/** The token of a full session. */
export async function logIn(phone: string, pin = '2580'): Promise<string> {
  const token = await confirmPhone(phone);
  const {answer} = await callBackEnd('POST', 'login/pin', {token, body: {pin}});
  return answer.token;
}
