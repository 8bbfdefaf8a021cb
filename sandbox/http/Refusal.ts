/** Numbers that the app tells failures apart by. */
export const errorCodes = {
  invalidJson: 8000,
  invalidEntity: 9000,
  missingParameter: 9001,
  integrityViolation: 9002,
  mustBeString: 9004,
  mustBeInteger: 9005,
  mustBeBoolean: 9006,
  mustBeArray: 9007,
  mustBeObject: 9008,
  mustBeFloat: 9009,
  invalidParameter: 9021,
  logicalConstraintViolation: 9022,
  alreadyExists: 9035,
  outOfCredits: 9040,
  insolventUser: 9043,
  autorechargeFailed: 9046,
  paymentFailed: 9047,
  requestAlreadyHired: 9050,
  requestAborted: 9051,
  requestExpired: 9052,
  requestFull: 9053,
  reviewFraud: 9060,
  reviewOfOneself: 9061,
  merchantCannotCreateQuote: 9080,
  merchantCannotDeleteLastTag: 9081,
} as const;

export type FieldError = { field: string; code: number };

/** Thrown anywhere below an endpoint, it becomes the endpoint's answer. */
export class Refusal extends Error {
  readonly status: 400 | 401 | 402 | 403 | 404 | 409 | 422 | 500;
  /** The status again where no known code fits: the app reacts to some of them. */
  readonly code: number;
  readonly details: readonly FieldError[];

  constructor(status: Refusal['status'], reason: string, code: number = status, details: readonly FieldError[] = []) {
    super(reason);
    this.status = status;
    this.code = code;
    this.details = details;
  }
}
