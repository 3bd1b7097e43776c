import { mutation, url, type Id } from '../../core'

interface Mandate {
  ibanId: Id
  signerId: Id
  hellosignClient: string
  /** The contract whose debits the mandate allows, if it is for one. */
  policyOptionContractId?: Id | null
  policyDirectBillingContractId?: Id | null
  policyUnpaidLeaveContractId?: Id | null
  /** Who signs, when it isn't the member. */
  actualSigner?: { email: string; firstName: string; lastName: string }
}

/** Fails when the answer has no address to sign at. */
export const useCreateSepaSignedDocumentMutation = mutation({
  ifLost: 'again',
  async send({ actualSigner, ...mandate }: Mandate, { api }) {
    const { id, signUrl } = await api.post(url<{ id: Id; signUrl?: string }>`/sepa_signed_documents`, {
      iban_id: mandate.ibanId,
      signer_id: mandate.signerId,
      hellosign_client: mandate.hellosignClient,
      policy_option_contract_id: mandate.policyOptionContractId || undefined,
      policy_direct_billing_contract_id: mandate.policyDirectBillingContractId || undefined,
      policy_unpaid_leave_contract_id: mandate.policyUnpaidLeaveContractId || undefined,
      actual_signer: actualSigner && {
        email: actualSigner.email,
        first_name: actualSigner.firstName,
        last_name: actualSigner.lastName,
      },
    })
    if (!signUrl) throw new Error('No Hellosign URL to sign')
    return { id, signUrl }
  },
  refresh: 'all',
})
