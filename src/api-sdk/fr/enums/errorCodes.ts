// The values of `kivocode` that only French screens tell apart.
export const WRONG_OTP_CODE_ERROR_CODE = 908

// The insurer has yet to tell us these, so they are guesses: its developers put their own here.
export const INVALID_TOKEN_ERROR_CODE = 203
export const SSN_ALREADY_EXISTS_ERROR_CODE = 311
export const BENEFICIARY_ALREADY_ENROLLED_ERROR_CODE = 312
export const CANNOT_CREATE_ENROLLMENT_USER_ALREADY_COVERED_AS_INDIVIDUAL = 313
export const INVITE_BENEFICIARY_WRONG_ENROLLMENT_TYPE_ERROR_CODE = 314
export const INVITE_BENEFICIARY_WRONG_POLICY_ERROR_CODE = 315
export const MODEL_VALIDATION_ERROR_CODE = 400
