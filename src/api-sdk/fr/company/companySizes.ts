// Small companies sign up by themselves, larger ones with our sales team: for administrators' and sales pages.

/** What French pages show for each range of the server. */
export const EMPLOYEE_RANGE_DISPLAY = {
  '1-5': '1 - 10 collaborateurs',
  '6-20': '11 - 20 collaborateurs',
  '21-100': '21 - 100 collaborateurs',
  '100+': 'Plus de 100 collaborateurs',
} as const
export type EmployeeRange = keyof typeof EMPLOYEE_RANGE_DISPLAY

export const isSelfServe = (range?: EmployeeRange | null) => range === '1-5'
export const isSalesServe = (range?: EmployeeRange | null) => !isSelfServe(range)
