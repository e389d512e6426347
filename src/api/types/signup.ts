import type {AddressMX} from '#/api/types/address';
import type {DeviceLocation} from '#/api/types/deviceState';
import type {Money} from '#/api/types/money';
import type {AuthResponse, LoanApplicationState} from '#/api/types/session';

export interface SignupFlowTypeResponse {
  /** "V4" is the signup flow of this app. */
  type: string;
}

/** The personal data from which the back end generates a CURP. */
export interface CurpDetails {
  name?: string;
  paternalLastName?: string;
  maternalLastName?: string;
  gender?: 'M' | 'F' | 'X';
  yearOfBirth?: number;
  monthOfBirth?: number;
  dayOfBirth?: number;
  stateOfBirth?: string;
}

export interface GeneratedCurp {
  generatedCurp: string;
  confirmCurpDescription?: string | null;
}

/** A random text that the back end accepts for a single check of a device. */
export interface DeviceChallenge {
  challenge: string;
}

export interface DeviceVerificationRequest {
  challenge: string;
  /**
   * The token from Google's Play Integrity API. Its request hash is the SHA-256 of the challenge followed by
   * the CURP, in hexadecimal. The back end compares the hash when it validates the CURP.
   */
  token?: string;
  /** Why the phone has no token, such as "ERR_APP_INTEGRITY_PLAY_STORE_NOT_FOUND". */
  tokenError?: string;
}

export interface ValidatedCurp {
  firstName?: string;
  paternalLastName?: string;
  maternalLastName?: string;
  isInternationalBirthEntity: boolean;
  dateOfBirth: string;
  birthEntity: string;
  sex: string;
}

export interface SignupRequest {
  androidInstallReferrer: string | null;
  firstName: string;
  maternalLastName: string;
  paternalLastName: string;
  pin: string;
  email: string;
  occupation: string;
  income: Money | null;
  birthCountryIso: string;
  deviceState: {apps: string; location: DeviceLocation | null; carrier: string | null};
  address: {
    addressMX: Pick<
      AddressMX,
      | 'buildingNumber'
      | 'interiorNumber'
      | 'street'
      | 'colony'
      | 'city'
      | 'state'
      | 'postalCode'
      | 'delegation'
      | 'predetermined'
      | 'addressedTo'
    >;
    placeId?: string;
    countryIso2: string;
  };
  curp: string;
}

export interface SignupResponse extends AuthResponse {
  userUuid: string;
}

export interface UnderwritingStateResponse {
  state: LoanApplicationState;
}
