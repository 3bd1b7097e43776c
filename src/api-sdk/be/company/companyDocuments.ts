// A company that joins reads its papers on web pages before it signs. Each resolves to the address of the saved file.
import { convertObjectKeysToSnakeCase, mutation, type Id } from '../../core'
import type { QueryParams } from '../../core/url'

/** Without a language, the server chooses one. */
const document = <Asked extends { lang?: string }>(path: string) =>
  mutation({
    ifLost: 'again',
    send: (asked: Asked, { rawApi }) =>
      rawApi.fileDownload(path, { queryParams: convertObjectKeysToSnakeCase<QueryParams>(asked) }, 'pdf'),
  })

export const usePreviewDocumentMutation = document<{ token: string; documentType: string; lang?: string }>(
  '/company_onboardings/document_preview',
)

export const usePreviewHealthContractDocumentMutation = document<{
  token: string
  healthContractConfigId: Id
  lang?: string
}>('/company_onboardings/health_contracts/document_preview')

interface Plan {
  planBundlePrefix: string
  lang?: string
}

/** The two pages that sum up what a plan covers. */
export const useGetIpidDocumentMutation = document<Plan>('/public_files/ipid')
export const useGetTermsAndConditionsDocumentMutation = document<Plan>('/public_files/terms_and_conditions')
