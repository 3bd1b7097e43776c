/** The first element of a key. A write refreshes a whole group with `[tag]`. */
export const QueryKeyTag = {
  EmployeeApi: 'employeeApi',
  ProfileApi: 'profileApi',
  InsuranceApi: 'insuranceApi',
} as const
export type QueryKeyTag = (typeof QueryKeyTag)[keyof typeof QueryKeyTag]

/** Begins the key of the journal's declared stays, and that of each one's details. */
export const DECLARATIONS_KEY = ['JournalHospitalizationDeclarationsQuery']
