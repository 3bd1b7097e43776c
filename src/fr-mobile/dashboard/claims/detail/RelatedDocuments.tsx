import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useInsuranceDocumentGroupsQuery } from '@/api-sdk/fr/insurance/documentGroups'
import { useVisibleInsuranceDocumentsQuery } from '@/api-sdk/fr/insurance/documents'
import { QueryKeyTag } from '@/api-sdk/fr/keys'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import type { InsuranceDocumentPublic } from '@/api-sdk/fr/records/document'
import { List, SelectOptionItem, VStack } from '@/design-system'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useT, type Open } from '../../../typed'
import { DocumentListItem, tagOption } from '../../papers/sent/DocumentListItem'
import { prepareSingleDocument } from '../../papers/sent/documentLists'
import { getDocumentDisplayInfo } from '../../papers/sent/documentNames'
import { getDocumentListItemTagInfo, wasRefused } from '../../papers/sent/documentTags'
import { InsuranceDocumentThumbnail } from '../../papers/sent/InsuranceDocumentThumbnail'
import { recencyLine } from '../../papers/sent/recency'
import { destinationOf } from '../../papers/sent/useOpenDocumentDetails'
import type { FileUpload } from '../../papers/uploads/fileUploads'

interface Props {
  careEvent: CareEventPublic
  /** The claim's papers that the server doesn't hold yet. */
  uploads: FileUpload[]
  open: Open
}

export function RelatedDocuments({ careEvent, uploads, open }: Props) {
  const t = useT()
  const cache = useQueryClient()
  const { isEnabled } = useFeatureFlags()
  const [isUploading, setIsUploading] = useState(false)
  const all = useVisibleInsuranceDocumentsQuery(useCurrentUserId())
  const groups = useInsuranceDocumentGroupsQuery().data
  const ids = careEvent.relatedInsuranceDocumentIds
  const documents = listedSoFar(all.data)
    .filter(({ id }) => ids.includes(id))
    .map((document) => prepareSingleDocument(document, groups))

  const handlePressUploadDocument = open(
    'UploadDocument',
    {
      showDocumentTypeChooser: true,
      relatedCareEventId: careEvent.id,
      callbacks: keepCallbacks({
        onStart: () => setIsUploading(true),
        onComplete() {
          setIsUploading(false)
          void cache.invalidateQueries({ queryKey: [QueryKeyTag.InsuranceApi] })
        },
      }),
    },
    { button: 'upload_document_for_care_event' },
  )

  return (
    <>
      <List.Divider title={t('app:careEventDetail.documents.title')} />
      {!all.data && ids.length > 0 && <PendingSection queries={[all]} />}
      {all.isIncomplete && documents.length < ids.length && <IncompleteNotice onRetry={all.refetch} />}
      <VStack gap="$px8">
        {uploads.map((entry) => {
          const { route, params, link } = destinationOf(entry, isEnabled)
          return (
            <DocumentListItem
              key={entry.id}
              document={entry}
              onDocumentPress={open(route, params, { link })}
            />
          )
        })}
        {documents.map((document) => {
          const { route, params, link } = destinationOf(document, isEnabled)
          return (
            <CareEventRelatedDocumentListItem
              key={document.id}
              title={getDocumentDisplayInfo(document, t).documentTitle}
              insuranceDocument={document}
              onPress={open(route, params, { link })}
            />
          )
        })}
        <SelectOptionItem
          title={t('app:careEventDetail.documents.add')}
          titleColor="action500"
          decorProps={{ type: 'icon', visual: 'Plus', color: 'action500' }}
          hideCaret
          progress={isUploading}
          onPress={handlePressUploadDocument}
        />
      </VStack>
    </>
  )
}

interface ItemProps {
  title: string | undefined
  insuranceDocument: InsuranceDocumentPublic
  onPress: () => void
}

/** Beside a claim that asks for a paper, one that we have refused mustn't look like the one that we need. */
export function CareEventRelatedDocumentListItem({ title, insuranceDocument, onPress }: ItemProps) {
  const t = useT()
  const tag = wasRefused(insuranceDocument) && getDocumentListItemTagInfo(insuranceDocument, t)
  const thumbnail = (
    <InsuranceDocumentThumbnail document={insuranceDocument} style={{ width: 35, height: 35 }} />
  )
  return (
    <SelectOptionItem
      title={title}
      subtitle={recencyLine(insuranceDocument.createdAt)}
      decorProps={{ type: 'custom', component: thumbnail }}
      optionProps={tag ? tagOption(tag) : undefined}
      onPress={onPress}
    />
  )
}
