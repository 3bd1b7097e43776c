// An administrator asks to be insured too. The app offers it, as the insurer's web pages do.
import {
  convertObjectKeysToSnakeCase,
  isSameId,
  mutation,
  query,
  search,
  url,
  wholeList,
  type Id,
} from '../../core'
import { sendAndCheck } from '../../core/sendAndCheck'
import { pendingOnboardingsOf } from '../insurance/userStates'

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
      // Taken for "none", a list that is only unknown would let them join without their category.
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
  ifLost: 'settled',
  send: (choice: SelfInsurance, { api, userId }) =>
    sendAndCheck(
      () => api.post(url`/users/${userId}/admin_self_insure`, convertObjectKeysToSnakeCase(choice)),
      async () => {
        const { pendingEmployeeOnboarding: job } = await api.get(pendingOnboardingsOf(userId))
        // It may be the invitation of another company.
        return Boolean(job && isSameId(job.companyId, choice.companyId))
      },
    ),
  refresh: 'all',
})
