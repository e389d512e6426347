import branch, {BranchEvent} from 'react-native-branch';
import {openAddress} from '#/platform/openAddress';
import {outsideService} from '#/platform/outsideService';
import {settings} from '#/platform/settings';
import type {AttributionEvent, LinkParameters} from './attribution';

const call = outsideService(Boolean(settings.branchKey));

export const attribution = {
  subscribe(onLink: (parameters: LinkParameters) => void): () => void {
    return settings.branchKey ? branch.subscribe(({params}) => params && onLink(params)) : () => {};
  },

  async setIdentity(userId: string): Promise<void> {
    await call(() => branch.setIdentity(userId));
  },

  async logEvent(name: string, event: AttributionEvent = {}): Promise<void> {
    const {value, currency, transactionId, data} = event;
    await call(() =>
      new BranchEvent(name, undefined, {
        revenue: value,
        currency,
        transactionID: transactionId,
        customData: data,
      }).logEvent(),
    );
  },

  async openLink(address: string): Promise<void> {
    await (settings.branchKey ? call(() => branch.openURL(address)) : openAddress(address));
  },
};
