// The public employment agency can give the proof itself, once the member has let it.
import { mutation, query, url, type Id } from '../../core'
import { QueryKeyTag } from '../keys'
import { readProofIds } from './portability'

const FIFTEEN_MINUTES = 15 * 60 * 1000

/** The address of the agency's sign-in page. Each names a `state` of its own, so it never reaches the disk. */
export const usePoleEmploiAuthUrlQuery = query(() => ({
  key: [QueryKeyTag.InsuranceApi, 'poleEmploiAuth'],
  get: url<{ poleEmploiAuthUrl: string }>`/pole-emploi/auth`,
  shape: { poleEmploiAuthUrl: 'string' },
  pick: (answer) => answer.poleEmploiAuthUrl,
  saved: false,
  own: { gcTime: 0, staleTime: FIFTEEN_MINUTES },
}))

/** What the agency gives the member to hand on. It works once. */
export interface AgencyAuthorisation {
  code: string
  state: string
}

export const usePoleEmploiUnemploymentProofMutation = mutation({
  send: ({ code, policyId, state }: AgencyAuthorisation & { policyId: Id }, { api }) =>
    api.post('/pole-emploi/unemployment-proof', { code, policy_id: policyId, state }),
  ifLost: { compare: ({ policyId }, tools) => readProofIds(policyId, tools) },
  refresh: () => [[QueryKeyTag.InsuranceApi]],
  waits: true,
})
