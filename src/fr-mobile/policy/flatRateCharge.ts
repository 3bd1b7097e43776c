/** What Social Security keeps back from an adult's consultation, in cents. No insurer may pay it back. */
export const FLAT_RATE_CHARGE = 200
