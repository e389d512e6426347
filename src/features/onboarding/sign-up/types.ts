/** The personal details from which the back end makes a CURP. */
export interface CurpDetails {
  name?: string;
  paternalLastName?: string;
  maternalLastName?: string;
  dayOfBirth?: string;
  monthOfBirth?: string;
  yearOfBirth?: string;
  gender?: string;
  stateOfBirth?: string;
}

export interface GeneratedCurp {
  generatedCurp: string;
  confirmCurpDescription?: string;
}

/** What the registry knows of the person to whom a CURP belongs. */
export interface CurpValidation {
  firstName?: string;
  paternalLastName?: string;
  maternalLastName?: string;
  isInternationalBirthEntity: boolean;
  dateOfBirth: string;
  birthEntity: string;
  sex: string;
}
