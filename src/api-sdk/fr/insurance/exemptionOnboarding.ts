// How an employee asks for an exemption, and declares the cover that they have elsewhere: only the insurer's web pages
// do it from here.
import { isSameId, mutation, query, url, type Id } from '../../core'
import { sendOrFind } from '../../core/sendAndCheck'
import { pendingOnboardingsOf } from './userStates'

/** Whom an invitation to an exemption names. */
export const useExemptionOnboardingInfoQuery = query((token: string | null | undefined) => ({
  key: ['employments', 'exemption_onboarding_info', token],
  get: '/employments/exemption_onboarding_info',
  body: { token },
  ready: Boolean(token),
  rule: 'fixed',
}))

export const useCreateExemptionMutation = mutation({
  ifLost: 'settled',
  send: ({ employmentId }: { employmentId: Id }, { api, userId }) =>
    sendOrFind(
      () => api.post(url<{ id: number }>`/employments/${employmentId}/exemption`),
      async () => {
        const { pendingExemptionOnboarding: made } = await api.get(pendingOnboardingsOf(userId))
        return made?.exemptionId && isSameId(made.employmentId, employmentId)
          ? { id: made.exemptionId }
          : undefined
      },
    ),
  refresh: 'all',
  yields: true,
})

/** The contract that the employee stays out of. */
export const useExemptionCompanyContractQuery = query((exemptionId: Id) => ({
  key: ['useExemptionCompanyContractQuery', { exemptionId }, 'ExemptionCompanyContract'],
  get: url`/exemptions/${exemptionId}/company_contract`,
}))

interface SwornStatement {
  /** The signature service's name for our page. */
  helloSignClient: string
  exemptionId: Id
  /** Who covers the employee, and until when. */
  insurerName?: string | null
  contractEndDate?: string | null
  /** When a fixed-term job ends. */
  cddEndDate?: string | null
}

export const useCreateExemptionSwornStatementDocumentMutation = mutation({
  ifLost: 'again',
  async send(statement: SwornStatement, { api }) {
    const path = url<{ id: Id; signUrl: string }>`/exemption_sworn_statement_documents`
    const { id, signUrl } = await api.post(path, {
      hellosign_client: statement.helloSignClient,
      exemption_id: statement.exemptionId,
      insurer_name: statement.insurerName,
      contract_end_date: statement.contractEndDate,
      cdd_end_date: statement.cddEndDate,
    })
    return { id, signUrl }
  },
  refresh: 'all',
  waits: true,
})

export const useExemptionSignedSwornStatementQuery = query((exemptionId: Id) => ({
  key: ['useExemptionSignedSwornStatementQuery', { exemptionId }, 'SignedSwornStatement'],
  get: url`/exemptions/${exemptionId}/signed_sworn_statement`,
}))

export const useRestartExemptionOnboardingMutation = mutation({
  ifLost: 'again',
  send: ({ exemptionId }: { exemptionId: Id }, { api }) =>
    api.post(url`/exemptions/${exemptionId}/restart_exemption_onboarding`),
  refresh: 'all',
  waits: true,
})
