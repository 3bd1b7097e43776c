import type { Area } from '../../world'
import { frWebAreas } from '../web/areas'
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
import { frPrioritiesSurvey } from './prioritiesSurvey'
import { frCompanySettings } from './settings'
import { frSignedDocuments } from './signedDocuments'

/** What the insurer's web pages are answered: those of members, and those of company administrators. */
export const frCompanyAreas: Area[] = [
  ...frWebAreas,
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
  frPrioritiesSurvey,
]
