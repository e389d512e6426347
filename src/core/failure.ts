/**
 * Why a request has failed. `canRetry` is false if the back end has rejected it, because a retry is
 * pointless.
 */
export interface Failure {
  message: string;
  canRetry: boolean;
}
