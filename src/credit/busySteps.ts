import {createScreenStep} from '#/api/requests';
import * as actions from './actions';

const mark = [actions.startBlockingNetworkRequest, actions.finishBlockingNetworkRequest] as const;

/** What the person has asked for and waits for. Their screen tells why it failed. */
export const withBusyMark = createScreenStep({
  mark,
  clearMessage: actions.clearErrorMessage,
  setMessage: actions.setErrorMessage,
});

/** The same for fetching a record: its failure says nothing about what the person does meanwhile. */
export const fetchStep = (record: keyof actions.FetchErrors) =>
  createScreenStep({
    mark,
    clearMessage: () => actions.setFetchError({record, message: ''}),
    setMessage: message => actions.setFetchError({record, message}),
  });
