// What a company has to take over into its payroll program each month, because its employees' cover has changed:
// only administrators' web pages read it, tick it off and save it as a file.
import { useQueryClient } from '@tanstack/react-query'
import { mutation, query, search, url, type Id } from '../../core'
import { QueryKeyTag } from '../keys'

export const BillingChangeCategory = {
  CoverageStart: 'coverage_start',
  CoverageEnd: 'coverage_end',
  BeneficiaryAdded: 'beneficiary_added',
  BeneficiaryRemoved: 'beneficiary_removed',
  PopulationChange: 'population_change',
  NoChangeExemption: 'no_change_exemption',
  NewExemption: 'new_exemption',
  NoChangeCovered: 'no_change_covered',
  NotAvailable: 'not_available',
  OptionAdded: 'option_added',
  OptionRemoved: 'option_removed',
  OptionChange: 'option_change',
  NoChangeOption: 'no_change_option',
} as const
export type BillingChangeCategory = (typeof BillingChangeCategory)[keyof typeof BillingChangeCategory]

export const BillingChangeCoverPlan = {
  Exemption: 'exemption',
  Employee: 'employee',
  Partner: 'partner',
  Child: 'child',
  Family: 'family',
  Option1Employee: 'option_1_employee',
  Option1Partner: 'option_1_partner',
  Option1Child: 'option_1_child',
  Option1Family: 'option_1_family',
  Option2Employee: 'option_2_employee',
  Option2Partner: 'option_2_partner',
  Option2Child: 'option_2_child',
  Option2Family: 'option_2_family',
  Option3Employee: 'option_3_employee',
  Option3Partner: 'option_3_partner',
  Option3Child: 'option_3_child',
  Option3Family: 'option_3_family',
} as const
export type BillingChangeCoverPlan = (typeof BillingChangeCoverPlan)[keyof typeof BillingChangeCoverPlan]

/** Who has caused the change. */
export const BillingChangeSource = {
  Company: 'company',
  Employee: 'employee',
  NoChange: 'no_change',
  NotAvailable: 'not_available',
} as const
export type BillingChangeSource = (typeof BillingChangeSource)[keyof typeof BillingChangeSource]

/** The month's changes alone, or all employees. */
export const BILLING_CHANGES_EXPORT_TYPE = ['new_activity', 'full_employee_base'] as const
export const BILLING_CHANGES_SUPPORTED_EXPORT_FORMAT = ['csv', 'xlsx'] as const

export const useBillingChangesMonths = query((companyId: Id) => ({
  key: ['companies', companyId, 'payroll_changes', 'months'],
  get: url`/companies/${companyId}/billing_changes/months_for_payroll_tool_with_summary`,
}))

export const useBillingChangesQuery = query(
  (companyId: Id, month: string | undefined, changeType: string | undefined) => ({
    key: [QueryKeyTag.CompanyApi, { companyId }, 'billingChanges', month, changeType],
    get: search(url`/companies/${companyId}/billing_changes`, {
      month,
      change_type: changeType,
    }),
    ready: Boolean(month && changeType),
  }),
)

interface Tick {
  companyId: Id
  billingChangeId: Id
  isChecked: boolean
  setIsChecked: (isChecked: boolean) => void
}

const useTick = mutation({
  ifLost: 'again',
  send({ companyId, billingChangeId, isChecked, setIsChecked }: Tick, { api }) {
    setIsChecked(!isChecked)
    const step = isChecked ? 'unack' : 'ack'
    return api.post(url`/companies/${companyId}/billing_changes/${billingChangeId}/${step}`)
  },
})

/**
 * Ticks a change off in the list that the arguments name, or takes that back. The box turns before the answer, and back
 * after a failure.
 */
export function useBillingChangeAckMutation(companyId: Id, month: string, changeType: string) {
  const cache = useQueryClient()
  const queryKey = useBillingChangesQuery.getKey(companyId, month, changeType)
  return useTick({
    onError: (_error, { isChecked, setIsChecked }) => setIsChecked(isChecked),
    onSettled: () => cache.invalidateQueries({ queryKey }),
  })
}

interface Export {
  companyIds: Id[]
  month: string
  exportType: (typeof BILLING_CHANGES_EXPORT_TYPE)[number]
  exportFormat: (typeof BILLING_CHANGES_SUPPORTED_EXPORT_FORMAT)[number]
}

/** Resolves to the address of the saved file. */
export const useDownloadBillingChangesFileMutation = mutation({
  ifLost: 'again',
  send: ({ companyIds, month, exportType, exportFormat }: Export, { rawApi }) =>
    rawApi.fileDownload('/companies/billing_changes/export', {
      queryParams: {
        company_ids: companyIds,
        month,
        export_type: exportType,
        export_format: exportFormat,
        as_of: new Date().toISOString(),
      },
    }),
})
