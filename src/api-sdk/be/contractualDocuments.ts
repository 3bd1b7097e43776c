// Web pages offer the papers of a contract to whoever signed it. No app calls it.
import { mutation, type Id } from '../core'

interface ContractualDocument {
  /** The company's mandate, or the contract's particular conditions. */
  documentType: 'sepa-mandate' | 'cp'
  companyId?: Id
  healthContractId?: Id
  /** The day on which the paper held. */
  validityDate?: string
}

/** Gives the address of a local file. */
export const useDownloadContractualDocument = mutation({
  ifLost: 'again',
  async send({ documentType, companyId, healthContractId, validityDate }: ContractualDocument, { rawApi }) {
    if (!(documentType === 'sepa-mandate' ? companyId : healthContractId)) {
      throw new Error(
        'Use companyId with documentType sepa-mandate or healthContractId with documentType cp and optional validityDate',
      )
    }
    const queryParams = {
      company_id: companyId || undefined,
      health_contract_id: healthContractId || undefined,
      document_type: documentType,
      validity_date: validityDate,
    }
    return rawApi.fileDownload('/user_documents/contractual', { queryParams }, 'pdf')
  },
})
