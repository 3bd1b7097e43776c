import { useCurrentUserId } from '@/api-sdk/core'
import type { PrevoyanceDocument } from '@/api-sdk/fr/records/prevoyance'
import { createDate } from '@/foundation/dates'
import { useT } from '../../typed'
import { getUploaderName, titleKeyOf } from './rules'

export function usePrevoyanceDocumentMetadata(document: PrevoyanceDocument) {
  const t = useT()
  const uploaderName = getUploaderName(document, useCurrentUserId())
  return {
    title: t(titleKeyOf(document.type)),
    subtitle: t(
      `app:prevoyanceEventDetail.documents.documentSubtitle.${uploaderName ? 'withUploaderName' : 'withoutUploaderName'}`,
      { uploadDate: createDate(document.uploadDate), uploaderName },
    ),
  }
}
