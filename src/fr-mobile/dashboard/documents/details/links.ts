import type { DeeplinkHandlerEntry } from '@/shared/common-mobile/deep-links/types'

export const DOCUMENT_DETAILS_URL = '/app/dashboard/document/'

function targetOf(path: string, hash: string) {
  const rest = path.slice(DOCUMENT_DETAILS_URL.length)
  if (rest.startsWith('upload')) return { name: 'UploadDocument' }
  const digits = /^\d+/.exec(rest)
  if (!digits) return { name: 'Dashboard' }
  const id = Number(digits[0])
  return ['#quoteDetails', '#quotePage'].includes(hash)
    ? { name: 'QuotePage', params: { quoteInsuranceDocumentId: id } }
    : { name: 'InsuranceDocumentDetails', params: { documentId: id } }
}

export const documentDetailsLink: DeeplinkHandlerEntry = {
  name: 'documentDetailsLink',
  path: (path) => path.startsWith(DOCUMENT_DETAILS_URL),
  open({ loggedIn, path, hash, navigate }) {
    const target = targetOf(path, hash)
    if (loggedIn) navigate(target.name, target.params)
    else navigate('Login', { navigateTo: target })
  },
}
