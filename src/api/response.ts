import type {ApiError} from '#/api/errors';

/** A response of the back end. `Data` is the type of its JSON body. */
export interface ApiResponse<Data = unknown> {
  status: number;
  ok: boolean;
  contentType: string | null;
  text: string;
  /** The error of a failed request, if `handleError` has returned it instead of throwing it. */
  refusal?: ApiError;
  /** The default values for properties that are missing in the body. */
  defaults?: unknown;
  /** This property is never set. It only lets TypeScript infer the type of the body. */
  data?: Data;
}
