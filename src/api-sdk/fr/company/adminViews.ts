import { convertObjectKeysToSnakeCase, mutation, query, search, url, wholeList, type Id } from '../../core'
import type { TransferDisabledReason } from '../enums/company'
import { QueryKeyTag } from '../keys'

/** What the company's payroll declarations say of an employee. */
export const useImputeEmployeeDataFromDsnQuery = query(
  (email?: string, firstName?: string, lastName?: string) => ({
    key: ['dsn_employee', [email, firstName, lastName]],
    // All three are sent, even when empty.
    get: url`/dsn_employee/autofill?email=${email}&first_name=${firstName}&last_name=${lastName}`.text,
    shape: 'unknown',
    ready: Boolean(email),
    rule: 'caller',
  }),
)

export const useStaleInvitationsQuery = query(() => ({
  key: ['staleInvitations'],
  get: url<unknown[]>`/stale_invitations`,
  shape: ['unknown'],
}))

export const useStaleInvitationsResolutionMutation = mutation({
  send: ({ resolutionParameters }: { resolutionParameters: object }, { api }) =>
    api.post('/stale_invitations/resolution', {
      resolution_parameters: { values: convertObjectKeysToSnakeCase(resolutionParameters) },
    }),
  refresh: 'all',
})

export const useAdminDismissedMessagesQuery = query((userId: Id) => ({
  key: [{ userId }, 'adminDismissedMessages'],
  get: url<unknown[]>`/users/${userId}/dismissed_messages`,
  shape: ['unknown'],
}))

export const useAddAdminDismissedMessageMutation = mutation({
  send: ({ userId, type }: { userId: Id; type: string }, { api }) =>
    api.post(url`/users/${userId}/dismissed_messages`, { type }),
  refresh: 'all',
})

export const useEmployeeTransferDestinationsQuery = query((employmentId: Id) => ({
  key: ['employeeTransfers', { employmentId }],
  get: url<{ disabledReason: TransferDisabledReason | null }[]>`/employments/${employmentId}/transfers`,
  shape: [{ 'disabledReason?': 'string' }],
}))

/** A part of a company's staff that has a contract of its own. */
export interface CompanyPopulation {
  professionalCategory: string | null
  /** Of the collective labour agreement. */
  ccnCode: string | null
  ccnName: string | null
}

export interface CompanyPopulations {
  id: number
  displayName: string
  populations: CompanyPopulation[]
}

/** Both forms share one entry, which holds the later answer. */
export const useUserAdminedCompaniesPopulationsQuery = query((userId: Id, includeAdditional?: boolean) => ({
  key: ['useUserAdminedCompaniesPopulationsQuery', { userId }],
  get: search(url<CompanyPopulations[]>`/users/${userId}/admined_companies_populations`, {
    include_company_additional_populations: includeAdditional ?? false,
  }),
  shape: [
    {
      id: 'number',
      displayName: 'string',
      populations: wholeList({
        'professionalCategory?': 'string',
        'ccnCode?': 'string',
        'ccnName?': 'string',
      }),
    },
  ],
}))

interface SelfInsurance {
  /** False to be insured as an individual. */
  companyContract: boolean
  companyId?: Id
  professionalCategory?: string | null
  ccnCode?: string | null
}

/** An administrator asks to be insured themselves: as an employee of the company, who then has the onboarding ahead. */
export const useAdminSelfInsureMutation = mutation({
  send: (choice: SelfInsurance, { api, userId }) =>
    api.post(url`/users/${userId}/admin_self_insure`, convertObjectKeysToSnakeCase(choice)),
  refresh: 'all',
})

export const useAcquirePayrollManagementResponsibilityMutation = mutation({
  send: ({ userId, companyId }: { userId: Id; companyId: Id }, { api }) =>
    api.patch(url`/admined_entities/${userId}/payroll_manager`, { company_id: companyId }),
  refresh: () => [[QueryKeyTag.CompanyApi]],
  waits: true,
})
