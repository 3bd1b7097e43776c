import type { InsuranceDocumentPublic } from '@/api-sdk/fr/records/document'
import { openAbove } from '@/shared/common-mobile/navigation/openAbove'
import { useFrNavigation, useT } from '../../../../typed'
import { getDocumentDisplayInfo } from '../../../papers/sent/documentNames'

/** The name of a paper on file, and a look at it above the checkout. */
export function usePaper(document: InsuranceDocumentPublic) {
  const t = useT()
  const navigation = useFrNavigation()
  const title = getDocumentDisplayInfo(document, t).documentTitle ?? 'Document'
  const { publicUri: fileUri, contentType: documentType } = document
  return { title, open: () => openAbove(navigation, 'DocumentPreview', { fileUri, documentType, title }) }
}
