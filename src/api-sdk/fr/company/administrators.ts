// Who else administers a company, and what they answer for: only administrators' web pages read and change it.
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id } from '../../core'
import { QueryKeyTag } from '../keys'

/** The insurer's reasons to refuse a change, read by name and by code. */
export enum EditAdminEntitiesMutationErrorCode {
  AlreadyManagesEntitiesErrorCode = 394,
  CompanyAdminCannotRemoveCompaniesFromAccountAdmin = 395,
  CannotRemoveLastAdminOfCompany = 396,
  CannotRemoveLastAdminOfAccount = 486,
}

export enum EditAdminResponsibilitiesMutationErrorCode {
  CannotRemoveLastContractManagerOfAccount = 485,
}

export interface Responsibilities {
  isContractManager?: boolean
  isPeopleManager?: boolean
  isPayrollManager?: boolean
  isInvoiceManager?: boolean
  isWellbeingReferent?: boolean
}

/** What somebody no longer administers, and what they do from now on. */
export interface EntityChanges {
  removedAccountIds: Id[]
  removedCompanyIds: Id[]
  addedAccountIds: Id[]
  addedCompanyIds: Id[]
  /** Whether it comes from the button that removes an administrator. */
  fromRemoveButton: boolean
}

// Everywhere, `userId` is who asks, and `adminId` whom it is about.

export const useUserAdminedEntitiesAdminsQuery = query((userId: Id) => ({
  key: [QueryKeyTag.CompanyApi, { userId }, 'adminedEntitiesAdmins'],
  get: url`/admined_entities/${userId}/admins`,
}))

export const useAdminResponsibilitiesViewsQuery = query((userId: Id, adminId: Id) => ({
  key: [QueryKeyTag.CompanyApi, { userId, adminId }, 'adminResponsibilitiesQuery'],
  get: url`/admined_entities/${userId?.toString()}/admins/${adminId?.toString()}/responsibilities`,
}))

interface Administrator {
  userId: Id
  adminId: Id
  responsibilities: Responsibilities
}

export const useEditAdminEntitiesMutation = mutation({
  ifLost: 'unknown',
  send: ({ userId, adminId, ...changes }: Administrator & EntityChanges, { api }) =>
    api.patch(
      url`/admined_entities/${userId}/admins/${adminId}/entities`,
      convertObjectKeysToSnakeCase(changes),
    ),
  refresh: 'all',
})

export const useEditAdminResponsibilitiesMutation = mutation({
  ifLost: 'again',
  send: ({ userId, adminId, ...changes }: Administrator & { companyIds: Id[]; accountIds: Id[] }, { api }) =>
    api.patch(
      url`/admined_entities/${userId}/admins/${adminId}/responsibilities`,
      convertObjectKeysToSnakeCase(changes),
    ),
  refresh: 'all',
})

/** The asking administrator answers for the company's payroll from now on. */
export const useAcquirePayrollManagementResponsibilityMutation = mutation({
  ifLost: 'again',
  send: ({ userId, companyId }: { userId: Id; companyId: Id }, { api }) =>
    api.patch(url`/admined_entities/${userId}/payroll_manager`, { company_id: companyId }),
  refresh: () => [[QueryKeyTag.CompanyApi]],
  waits: true,
})
