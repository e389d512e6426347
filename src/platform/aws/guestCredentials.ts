import {plainStorage} from '#/platform/plainStorage';
import {settings} from '#/platform/settings';
import {postJson} from './postJson';

export interface Credentials {
  accessKeyId: string;
  secretAccessKey: string;
  sessionToken: string;
}

interface CredentialsResponse {
  Credentials: {AccessKeyId: string; SecretKey: string; SessionToken: string};
}

const IDENTITY_KEY = 'aws.guestIdentityId';
/** Credentials are valid for an hour. Renew them earlier, so that none expire during a request. */
const RENEWAL_INTERVAL = 50 * 60_000;

const {identityPoolId = ''} = settings.aws;

let credentials: Promise<Credentials> | undefined;
let renewAt = 0;

const callIdentityService = <Body>(operation: string, body: Record<string, string>) =>
  postJson<Body>({
    host: `cognito-identity.${identityPoolId.split(':')[0]}.amazonaws.com`,
    path: '/',
    headers: {
      'content-type': 'application/x-amz-json-1.1',
      'x-amz-target': `AWSCognitoIdentityService.${operation}`,
    },
    body: JSON.stringify(body),
  });

/** Returns the id that AWS has given to this installation. Requests it first if none is stored. */
async function getIdentityId(): Promise<string> {
  const storedId = await plainStorage.getItem(IDENTITY_KEY);
  if (storedId) {
    return storedId;
  }
  const {IdentityId} = await callIdentityService<{IdentityId: string}>('GetId', {
    IdentityPoolId: identityPoolId,
  });
  await plainStorage.setItem(IDENTITY_KEY, IdentityId);
  return IdentityId;
}

async function fetchCredentials(): Promise<Credentials> {
  try {
    const response = await callIdentityService<CredentialsResponse>('GetCredentialsForIdentity', {
      IdentityId: await getIdentityId(),
    });
    const {AccessKeyId, SecretKey, SessionToken} = response.Credentials;
    renewAt = Date.now() + RENEWAL_INTERVAL;
    return {accessKeyId: AccessKeyId, secretAccessKey: SecretKey, sessionToken: SessionToken};
  } catch (error) {
    renewAt = 0;
    // AWS may have deleted the stored id, so the next call requests a new one.
    await plainStorage.removeItem(IDENTITY_KEY);
    throw error;
  }
}

/** Returns the credentials for signing requests to AWS. They belong to this installation, not to the user. */
export function getGuestCredentials(): Promise<Credentials> {
  if (!credentials || renewAt <= Date.now()) {
    // Until the response arrives, further calls share this request.
    renewAt = Number.POSITIVE_INFINITY;
    credentials = fetchCredentials();
  }
  return credentials;
}
