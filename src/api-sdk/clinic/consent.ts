/** A change of consent. Each country sends it to its own member record. */
export interface Consent {
  accepted: boolean
  deleteExistingData?: boolean
}
