// The proposal that somebody goes through after signing up on their own, until it is signed: only sales pages ask for it.
import { parseDate } from '@/foundation/dates'
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id } from '../../core'

const CURRENT_PROPOSAL = 'contractingSelfServeSubscriptionCurrentProposal'

export const useCurrentProposalQuery = query((proposalId: Id) => ({
  key: [CURRENT_PROPOSAL, proposalId],
  get: url`/self-serve-subscription/onboarding/proposal/${proposalId}`,
  rule: 'fixed',
}))

/** Somebody signs up either for a company or for themselves, so both share one entry. */
const ownProposal = (path: 'proposal' | 'individual_proposal') =>
  query(() => ({
    key: [CURRENT_PROPOSAL],
    get: url`/self-serve-subscription/onboarding/${path}`,
  }))
export const useCurrentProposalFromUserQuery = ownProposal('proposal')
export const useCurrentIndividualProposalFromUserQuery = ownProposal('individual_proposal')

/** No proposal that was read before may show once it is prepared: what is on screen loads anew. */
export const usePrepareProposalForSignatureMutation = mutation({
  ifLost: 'unknown',
  send: ({ proposalId, ...fields }: { proposalId: Id; [field: string]: unknown }, { api }) =>
    api.post(
      url`/self-serve-subscription/onboarding/proposal/${proposalId}/prepare_signature_v2`,
      convertObjectKeysToSnakeCase(fields),
    ),
  refresh(_, { cache }) {
    void cache.resetQueries({ queryKey: [CURRENT_PROPOSAL] })
    return []
  },
})

export const useSetSelfServeProposalInactiveMutation = mutation({
  ifLost: 'again',
  send: ({ proposalId }: { proposalId: Id }, { api }) =>
    api.post(url`/self-serve-subscription/onboarding/proposal/${proposalId}/set-inactive`),
  refresh: 'all',
  waits: true,
})

interface StartDates<Day> {
  healthMinStartDate: Day
  healthMaxStartDate: Day
  /** For a company that leaves another insurer. */
  healthMinStartDateWhenLegacyContract: Day
  prevoyanceMinStartDateWhenLegacyContract: Day
  prevoyanceMaxStartDate?: Day | null
}

const toDates = ({ prevoyanceMaxStartDate: last, ...days }: StartDates<string>): StartDates<Date> => ({
  healthMinStartDate: parseDate(days.healthMinStartDate),
  healthMaxStartDate: parseDate(days.healthMaxStartDate),
  healthMinStartDateWhenLegacyContract: parseDate(days.healthMinStartDateWhenLegacyContract),
  prevoyanceMinStartDateWhenLegacyContract: parseDate(days.prevoyanceMinStartDateWhenLegacyContract),
  ...(last && { prevoyanceMaxStartDate: parseDate(last) }),
})

const useStartDates = query(() => ({
  key: ['useCompanyContractDates'],
  get: url<StartDates<string>>`/self-serve-subscription/onboarding/company-contract-dates`,
  shape: {
    healthMinStartDate: 'string',
    healthMaxStartDate: 'string',
    healthMinStartDateWhenLegacyContract: 'string',
    prevoyanceMinStartDateWhenLegacyContract: 'string',
    'prevoyanceMaxStartDate?': 'string',
  },
  saved: false,
}))

/** Between which days a company's contracts may begin. */
export const useCompanyContractDates = () => useStartDates({ select: toDates })
