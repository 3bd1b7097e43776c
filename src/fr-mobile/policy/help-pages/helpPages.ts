import type { ComponentType } from 'react'
import {
  BrssHelp,
  CasHelp,
  CasHelpBlue,
  FranchiseHelp,
  Health100pcHelp,
  HealthcareJourneyHelp,
  InvoiceInfosHelp,
  ResponsibleContractHelp,
} from './pages'

/** What "TemplatedTextModal" can show, by the ids that the server's texts use. */
export const HELP_PAGES: Record<string, ComponentType> = {
  franchiseHelp: FranchiseHelp,
  casHelp: CasHelp,
  casHelpBlue: CasHelpBlue,
  responsibleContractHelp: ResponsibleContractHelp,
  brssHelp: BrssHelp,
  healthcareJourneyHelp: HealthcareJourneyHelp,
  health100pcHelp: Health100pcHelp,
  invoiceInfosHelp: InvoiceInfosHelp,
}
