import {getGuestCredentials} from '#/platform/aws/guestCredentials';
import {type AwsRequest, getServiceTime, postJson} from '#/platform/aws/postJson';
import {sign} from '#/platform/aws/sign';
import {outsideService} from '#/platform/outsideService';
import {settings} from '#/platform/settings';
import type {PersonalisationEvent, StreamEntry} from './cloudServices';

const BUFFER_SIZE = 1000;
const FLUSH_SIZE = 100;
const FLUSH_INTERVAL = 2000;
const RESEND_LIMIT = 5;

interface QueuedRecord {
  record: {PartitionKey: string; Data: string};
  resends: number;
}

interface StreamAnswer {
  /** One for each record that was sent, in their order. */
  Records: {ErrorCode?: string}[];
}

const {region, identityPoolId, personalizeTrackingId, kinesisStreamName} = settings.aws;
const hasSettings = Boolean(identityPoolId && personalizeTrackingId);
const call = outsideService(hasSettings);

async function postSigned<Answer>(service: string, request: AwsRequest): Promise<Answer> {
  const credentials = await getGuestCredentials();
  return postJson(await sign(request, {service, region, credentials, time: getServiceTime()}));
}

const queue: QueuedRecord[] = [];
let isFlushPlanned = false;

/** Returns the records that didn't arrive. */
async function putRecords(batch: QueuedRecord[]): Promise<QueuedRecord[]> {
  const {Records} = await postSigned<StreamAnswer>('kinesis', {
    host: `kinesis.${region}.amazonaws.com`,
    path: '/',
    headers: {
      'content-type': 'application/x-amz-json-1.1',
      'x-amz-target': 'Kinesis_20131202.PutRecords',
    },
    body: JSON.stringify({
      StreamName: kinesisStreamName,
      Records: batch.map(({record}) => record),
    }),
  });
  return batch.filter((_, index) => Records[index]?.ErrorCode);
}

/** Sends what has waited longest. A record that doesn't arrive is sent again, a few times. */
async function flush() {
  const batch = queue.splice(0, FLUSH_SIZE);
  let failure: unknown = new Error('The analytics stream refused records');
  const failed = await putRecords(batch).catch(error => {
    failure = error;
    return batch;
  });
  for (const entry of failed) {
    entry.resends += 1;
  }
  const again = failed.filter(({resends}) => resends <= RESEND_LIMIT);
  queue.unshift(...again);
  flushLater();
  if (again.length < failed.length) {
    throw failure;
  }
}

function flushLater() {
  if (queue.length > 0 && !isFlushPlanned) {
    isFlushPlanned = true;
    setTimeout(() => {
      isFlushPlanned = false;
      call(flush);
    }, FLUSH_INTERVAL);
  }
}

const toBase64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));

export const cloudServices = {
  /** Throws when the event can't be sent, so that nothing that depends on it is counted. */
  async sendPersonalisationEvent({event, ...person}: PersonalisationEvent): Promise<void> {
    if (!hasSettings) {
      return;
    }
    const sentAt = event.sentAt.getTime() / 1000;
    await postSigned('personalize', {
      host: `personalize-events.${region}.amazonaws.com`,
      path: '/events',
      headers: {'content-type': 'application/json'},
      body: JSON.stringify({
        trackingId: personalizeTrackingId,
        ...person,
        eventList: [{...event, sentAt}],
      }),
    });
  },

  recordStreamEntry({partitionKey, data}: StreamEntry) {
    if (hasSettings && queue.length < BUFFER_SIZE) {
      const record = {PartitionKey: partitionKey, Data: toBase64(JSON.stringify(data))};
      queue.push({record, resends: 0});
      flushLater();
    }
  },
};
