import {plainStorage} from '#/platform/plainStorage';
import {settings} from '#/platform/settings';
import {postJson} from './postJson';

export interface Credentials {
  accessKeyId: string;
  secretAccessKey: string;
  sessionToken: string;
}

interface CredentialsAnswer {
  Credentials: {AccessKeyId: string; SecretKey: string; SessionToken: string};
}

const IDENTITY_KEY = 'guestIdentityId';
/** Credentials are valid for an hour. None should expire during a request. */
const RENEWAL_INTERVAL = 50 * 60_000;

const {identityPoolId = ''} = settings.aws;

let credentials: Promise<Credentials> | undefined;
let renewAt = 0;

const askIdentityService = <Answer>(operation: string, body: Record<string, string>) =>
  postJson<Answer>({
    host: `cognito-identity.${identityPoolId.split(':')[0]}.amazonaws.com`,
    path: '/',
    headers: {
      'content-type': 'application/x-amz-json-1.1',
      'x-amz-target': `AWSCognitoIdentityService.${operation}`,
    },
    body: JSON.stringify(body),
  });

/** An installation stays the same guest from one start to the next. */
async function getIdentityId(): Promise<string> {
  const held = await plainStorage.getItem(IDENTITY_KEY);
  if (held) {
    return held;
  }
  const {IdentityId} = await askIdentityService<{IdentityId: string}>('GetId', {
    IdentityPoolId: identityPoolId,
  });
  await plainStorage.setItem(IDENTITY_KEY, IdentityId);
  return IdentityId;
}

async function fetchCredentials(): Promise<Credentials> {
  try {
    const answer = await askIdentityService<CredentialsAnswer>('GetCredentialsForIdentity', {
      IdentityId: await getIdentityId(),
    });
    const {AccessKeyId, SecretKey, SessionToken} = answer.Credentials;
    renewAt = Date.now() + RENEWAL_INTERVAL;
    return {accessKeyId: AccessKeyId, secretAccessKey: SecretKey, sessionToken: SessionToken};
  } catch (error) {
    renewAt = 0;
    // The stored identity may no longer exist: the next call gets a new one.
    await plainStorage.removeItem(IDENTITY_KEY);
    throw error;
  }
}

/** What a guest of the identity pool signs requests with. */
export function getGuestCredentials(): Promise<Credentials> {
  if (!credentials || renewAt <= Date.now()) {
    // Calls that come before the answer share this request.
    renewAt = Number.POSITIVE_INFINITY;
    credentials = fetchCredentials();
  }
  return credentials;
}
