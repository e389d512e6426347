import '@aws-amplify/react-native';
import {PersonalizeEventsClient, PutEventsCommand} from '@aws-sdk/client-personalize-events';
import {Amplify} from 'aws-amplify';
import {record} from 'aws-amplify/analytics/kinesis';
import {fetchAuthSession} from 'aws-amplify/auth';
import {outsideService} from '#/platform/outsideService';
import {settings} from '#/platform/settings';
import type {PersonalisationEvent, StreamEntry} from './cloudServices';

const {region, identityPoolId = '', personalizeTrackingId, kinesisStreamName} = settings.aws;
const hasSettings = Boolean(identityPoolId && personalizeTrackingId);
const call = outsideService(hasSettings);

export const cloudServices = {
  start() {
    call(() =>
      Amplify.configure({
        ...Amplify.getConfig(),
        Auth: {Cognito: {identityPoolId, allowGuestAccess: true}},
        Analytics: {
          Kinesis: {
            region,
            bufferSize: 1000,
            flushSize: 100,
            flushInterval: 2000,
            resendLimit: 5,
          },
        },
      }),
    );
  },

  /** Fails when the event can't be sent: what follows from it must not be counted then. */
  async sendPersonalisationEvent({userId, sessionId, event}: PersonalisationEvent): Promise<void> {
    if (!hasSettings) {
      return;
    }
    const {credentials} = await fetchAuthSession();
    const client = new PersonalizeEventsClient({region, credentials});
    await client.send(
      new PutEventsCommand({
        trackingId: personalizeTrackingId,
        userId,
        sessionId,
        eventList: [event],
      }),
    );
  },

  recordStreamEntry(entry: StreamEntry) {
    call(() => record({...entry, streamName: kinesisStreamName}));
  },
};
