import type {ApiError} from '#/api/errors';

/** An answer of the back end, read to its end. `Answer` is what its JSON body holds. */
export interface ApiResponse<Answer = unknown> {
  status: number;
  /** The status is 200 to 299. */
  ok: boolean;
  contentType: string | null;
  text: string;
  /** Why a call was refused whose error was not thrown, since a gate screen tells of it. */
  refusal?: ApiError;
  /** Never there: it only carries the type of the answer. */
  answer?: Answer;
}
