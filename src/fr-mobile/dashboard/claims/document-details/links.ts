import { memberLink } from '../../../links/memberLink'

const DOCUMENT_DETAILS_URL = '/app/dashboard/document/'

export const documentDetailsLink = memberLink(
  'documentDetailsLink',
  (path) => path.startsWith(DOCUMENT_DETAILS_URL),
  ({ path, hash }) => {
    const rest = path.slice(DOCUMENT_DETAILS_URL.length)
    if (rest.startsWith('upload')) return { name: 'UploadDocument' }
    const id = Number(/^\d+/.exec(rest)?.[0])
    if (!id) return { name: 'Dashboard' }
    return ['#quoteDetails', '#quotePage'].includes(hash)
      ? { name: 'QuotePage', params: { quoteInsuranceDocumentId: id } }
      : { name: 'InsuranceDocumentDetails', params: { documentId: id } }
  },
)
