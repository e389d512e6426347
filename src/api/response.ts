import type {ApiError} from '#/api/errors';

/** A response of the back end. `Data` is the type of its JSON body. */
export interface ApiResponse<Data = unknown> {
  status: number;
  ok: boolean;
  contentType: string | null;
  text: string;
  /** The error of a failed request, if `handleError` has returned it instead of throwing it. */
  refusal?: ApiError;
  /** Default values for members that the body lacks. */
  defaults?: unknown;
  /** A phantom member, never set, from which the compiler infers the type of the body. */
  data?: Data;
}
