import type {AwsRequest} from './postJson';
import {sign} from './sign';

const HOST = 'us-east-1.amazonaws.com';

interface SignedRequest {
  service: string;
  request: AwsRequest;
  signature: string;
}

/** Requests with the signatures that AWS's own library creates for them. */
const signedRequests: SignedRequest[] = [
  {
    service: 'personalize',
    request: {
      host: `personalize-events.${HOST}`,
      path: '/events',
      headers: {'content-type': 'application/json'},
      body: '{"a":"sofá"}',
    },
    signature: '13daee3fb038a7e9897b3e1ea42f932038d76cf8274e7f75902af8cadf0f5333',
  },
  {
    service: 'kinesis',
    request: {
      host: `kinesis.${HOST}`,
      path: '/',
      headers: {
        'content-type': 'application/x-amz-json-1.1',
        'x-amz-target': 'Kinesis_20131202.PutRecords',
      },
      body: '{"a":"sofá"}',
    },
    signature: '9f8ae8677b2e5c1ab4bc735cff04eecbefe84367f4fb1b6f93f9ab61e47526fc',
  },
];

test.each(signedRequests)(
  'a request to $service has the signature that AWS expects',
  async ({service, request, signature}) => {
    const {headers} = await sign(request, {
      service,
      region: 'us-east-1',
      credentials: {
        accessKeyId: 'ASIAEXAMPLE',
        secretAccessKey: 'wJalrXUtnFEMI/K7MDENG+bPxRfiCYEXAMPLEKEY',
        sessionToken: 'guest/session+token==',
      },
      time: new Date('2027-01-15T18:30:05.250Z'),
    });
    expect(headers.authorization).toMatch(new RegExp(`Signature=${signature}$`));
  },
);
