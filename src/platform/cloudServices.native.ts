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

interface StreamResponse {
  /** The result for each record of the request, in the same order. */
  Records: {ErrorCode?: string}[];
}

const {region, identityPoolId, personalizeTrackingId, kinesisStreamName} = settings.aws;
const hasSettings = Boolean(identityPoolId && personalizeTrackingId);
const call = outsideService(hasSettings);

async function postSigned<Body>(service: string, request: AwsRequest): Promise<Body> {
  const credentials = await getGuestCredentials();
  return postJson(await sign(request, {service, region, credentials, time: getServiceTime()}));
}

const queue: QueuedRecord[] = [];
let isFlushScheduled = false;

/** Sends records to the analytics stream. Returns those that the stream didn't accept. */
async function putRecords(batch: QueuedRecord[]): Promise<QueuedRecord[]> {
  const {Records} = await postSigned<StreamResponse>('kinesis', {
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

/**
 * Sends the oldest records of the queue. Failed records return to the queue, up to `RESEND_LIMIT` times each.
 */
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
  const retried = failed.filter(({resends}) => resends <= RESEND_LIMIT);
  queue.unshift(...retried);
  scheduleFlush();
  if (retried.length < failed.length) {
    throw failure;
  }
}

function scheduleFlush() {
  if (queue.length > 0 && !isFlushScheduled) {
    isFlushScheduled = true;
    setTimeout(() => {
      isFlushScheduled = false;
      call(flush);
    }, FLUSH_INTERVAL);
  }
}

const toBase64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));

export const cloudServices = {
  /**
   * Throws if the event can't be sent, so that the caller doesn't record it in the analytics stream either.
   */
  async sendPersonalisationEvent({event, ...ids}: PersonalisationEvent): Promise<void> {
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
        ...ids,
        eventList: [{...event, sentAt}],
      }),
    });
  },

  recordStreamEntry({partitionKey, data}: StreamEntry) {
    if (hasSettings && queue.length < BUFFER_SIZE) {
      const record = {PartitionKey: partitionKey, Data: toBase64(JSON.stringify(data))};
      queue.push({record, resends: 0});
      scheduleFlush();
    }
  },
};
