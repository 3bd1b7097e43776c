/** The first element of a key. A write refreshes a whole group with `[tag]`. */
export const QueryKeyTag = {
  ProfileApi: 'profileApi',
  EmployeeApi: 'employeeApi',
  UserApi: 'userApi',
  CompanyApi: 'companyApi',
  MedicalNetwork: 'medicalNetwork',
  /** Every list of free slots. */
  Availabilities: 'availabilities',
} as const
export type QueryKeyTag = (typeof QueryKeyTag)[keyof typeof QueryKeyTag]
