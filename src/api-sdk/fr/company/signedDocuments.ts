// Contracts and amendments that a company signs, or a member who is covered alone: only web pages ask for them.
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id } from '../../core'
import { QueryKeyTag } from '../keys'
import { ADMINED_COMPANIES_KEY } from './adminedCompanies'

export const useSignedDocumentQuery = query((signedDocumentId: Id) => ({
  key: ['useSignedDocumentQuery', 'signedDocument', { signedDocumentId }],
  get: url`/signed_documents/${signedDocumentId}/info`,
}))

/** What is signed, and by whom. */
interface DocumentToSign {
  contractId?: Id
  amendmentId?: Id
  prevoyanceContractId?: Id
  signerId: Id
  /** The signature service's name for our page. */
  hellosignClient: string
  /** Who signs, when it isn't the signer of the contract. */
  actualSigner?: { email: string; firstName: string; lastName: string }
}

/** It is signed at `signUrl`. */
export const useCreateSignedDocumentMutation = mutation({
  ifLost: 'again',
  async send(document: DocumentToSign, { api }) {
    const path = url<{ id: Id; signUrl: string }>`/signed_documents`
    const { id, signUrl } = await api.post(path, convertObjectKeysToSnakeCase(document))
    return { id, signUrl }
  },
  refresh: () => [[QueryKeyTag.CompanyApi], [QueryKeyTag.IndividualApi]],
  waits: true,
})

/** The signature service tells the page before it tells the insurer. */
export const useMarkSignedDocumentAsSignedFromClientMutation = mutation({
  ifLost: 'again',
  async send({ signatureId }: { signatureId: Id }, { api }) {
    await api.post(url`/signed_documents/${signatureId}/mark_as_signed_from_client`)
  },
  refresh: () => [
    [QueryKeyTag.CompanyApi],
    ADMINED_COMPANIES_KEY,
    [QueryKeyTag.InsuranceApi],
    [QueryKeyTag.ProfileApi],
  ],
})
