import type {ApiError} from '#/api/errors';

/** An answer of the back end, read to its end. `Data` is what its JSON body holds. */
export interface ApiResponse<Data = unknown> {
  status: number;
  /** The status is 200 to 299. */
  ok: boolean;
  contentType: string | null;
  text: string;
  /** Why the call was refused, when the error was not thrown because a gate screen shows it. */
  refusal?: ApiError;
  /** What takes the place of members that the answer lacks. */
  defaults?: unknown;
  /** Never there: it only carries the type of the answer. */
  answer?: Data;
}
