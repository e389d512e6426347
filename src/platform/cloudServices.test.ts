import {wait} from '#/testing/wait';
import {cloudServices} from './cloudServices.native';
import {crashReports} from './crashReports';

jest.mock('#/platform/settings', () => ({
  settings: {
    aws: {
      region: 'us-east-1',
      identityPoolId: 'us-east-1:pool',
      personalizeTrackingId: 'tracking',
      kinesisStreamName: 'stream',
    },
  },
}));
jest.mock('./aws/sign', () => ({sign: async (request: unknown) => request}));

interface StreamRequest {
  Records: {Data: string}[];
}

const HOUR = 3_600_000;
const responses: Record<string, (body: StreamRequest) => unknown> = {
  GetId: () => ({IdentityId: 'guest'}),
  GetCredentialsForIdentity: () => ({Credentials: {}}),
  PutRecords: ({Records}) => ({Records: Records.map(() => ({}))}),
};
/** The requests that were sent: the name of AWS's operation or, without a name, the path. */
let operations: string[] = [];
let areResponsesLost = false;

global.fetch = jest.fn(async (address, {headers, body, signal}) => {
  const operation = headers['x-amz-target']?.split('.')[1] ?? new URL(address).pathname;
  operations.push(operation);
  if (areResponsesLost) {
    await new Promise((_, reject) => {
      signal?.addEventListener('abort', () => reject(new Error('Aborted')));
    });
  }
  const response = responses[operation]?.(JSON.parse(body)) ?? {};
  return {ok: true, headers: new Map(), text: async () => JSON.stringify(response)};
}) as jest.Mock;

const sendEvent = () =>
  cloudServices.sendPersonalisationEvent({
    userId: 'ana',
    sessionId: 'ana',
    event: {eventId: 'view', eventType: 'View', properties: '{}', sentAt: new Date()},
  });

beforeEach(() => {
  jest.useFakeTimers();
  operations = [];
  areResponsesLost = false;
});

test('events share their AWS credentials, which are renewed after they expire or a response is lost', async () => {
  await Promise.all([sendEvent(), sendEvent()]);
  expect(operations).toEqual(['GetId', 'GetCredentialsForIdentity', '/events', '/events']);

  jest.advanceTimersByTime(HOUR);
  areResponsesLost = true;
  await Promise.all([expect(sendEvent()).rejects.toThrow('Aborted'), wait(HOUR)]);
  areResponsesLost = false;
  operations = [];
  await sendEvent();
  expect(operations).toEqual(['GetId', 'GetCredentialsForIdentity', '/events']);
});

test('a record that the analytics stream rejects is reported after five retries', async () => {
  const sent: string[][] = [];
  responses.PutRecords = ({Records}) => {
    const names = Records.map(({Data}) => JSON.parse(atob(Data)).name);
    sent.push(names);
    return {Records: names.map(name => (name === 0 ? {ErrorCode: 'Busy'} : {}))};
  };
  const report = jest.spyOn(crashReports, 'recordError').mockImplementation(() => {});

  for (let name = 0; name < 150; name++) {
    cloudServices.recordStreamEntry({partitionKey: 'key', data: {name}});
  }
  expect(sent).toEqual([]);
  await wait(2000);
  expect(sent).toEqual([Array.from({length: 100}, (_, name) => name)]);
  await wait(2000);
  expect(sent[1]).toEqual([0, ...Array.from({length: 50}, (_, index) => 100 + index)]);
  expect(report).not.toHaveBeenCalled();

  await wait(60_000);
  expect(sent.slice(2)).toEqual([[0], [0], [0], [0]]);
  expect(report).toHaveBeenCalledTimes(1);
});
