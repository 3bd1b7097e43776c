import type { Area } from '../../world'
import { beCompany } from './administration'
import { beCompanyOnboardings } from './companyOnboardings'
import { beEmployeeOnboardings } from './employeeOnboardings'
import { beCompanyEmployees } from './employees'

/** What web pages are answered about companies: their administrators', and those of whom a company invites. */
export const beCompanyAreas: Area[] = [
  beCompany,
  beCompanyEmployees,
  beCompanyOnboardings,
  beEmployeeOnboardings,
]
