import type { Area } from '../../world'
import { frAddresses } from './addresses'
import { frCompanies } from './administration'
import { frCompanyAdministrators } from './administrators'
import { frCompanyBilling } from './billing'
import { frEmployeeChanges } from './employeeChanges'
import { frEmployees } from './employees'
import { frExemptionReviews } from './exemptionReviews'
import { frContracts, frFormerContracts } from './contracts'
import { frDsnAcknowledgements } from './dsnAcknowledgements'
import { frPayroll } from './payroll'
import { frPrevoyanceEvents } from './prevoyanceEvents'
import { frCompanySettings } from './settings'
import { frSignedDocuments } from './signedDocuments'

/** What company administrators' web pages are answered. */
export const frCompanyAreas: Area[] = [
  frCompanies,
  frEmployees,
  frEmployeeChanges,
  frExemptionReviews,
  frContracts,
  frFormerContracts,
  frDsnAcknowledgements,
  frSignedDocuments,
  frCompanyAdministrators,
  frAddresses,
  frCompanyBilling,
  frPayroll,
  frPrevoyanceEvents,
  frCompanySettings,
]
