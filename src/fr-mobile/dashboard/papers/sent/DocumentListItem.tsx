import { usePecRequestStatusQuery } from '@/api-sdk/fr/insurance/pecRequests'
import { ListItem, type ListItemOptionProps } from '@/design-system'
import { formatDateTimeByRecency } from '@/foundation/dates'
import { useCoverEndBefore } from '../../../policy/coverEndBefore'
import { useT } from '../../../typed'
import type { PecRequestItem } from './documentLists'
import { getDocumentDisplayInfo, getLocalizedInsuranceDocumentNameForType } from './documentNames'
import { getDocumentListItemTagInfo, type DocumentTag } from './documentTags'
import { InsuranceDocumentThumbnail } from './InsuranceDocumentThumbnail'
import { JustUploadedHighlight } from './JustUploadedHighlight'
import { describeStay, getPecStage, toPecTag } from './pecRequestTag'
import { recencyLine } from './recency'
import { isPecRequest, isUpload, type DocumentEntry, type ServerDocument } from './useOpenDocumentDetails'
import { UploadStatuses } from '@/shared/common-mobile/papers/sending/queue/attempts'
import { stateOf, type CreatedDocument, type FileUpload } from '../uploads/fileUploads'
import { usePurpose } from '../uploads/usePurpose'

interface Looks {
  showUploaderFirstName?: boolean
  showThumbnail?: boolean
  showTag?: boolean
}

interface Props extends Looks {
  document: DocumentEntry
  onDocumentPress(entry: DocumentEntry): void
}

/** A hospital request, a document that the server holds, or a file on its way there. */
export function DocumentListItem({ document, onDocumentPress, ...looks }: Props) {
  const onPress = () => onDocumentPress(document)
  if (isUpload(document))
    return <UploadedDocumentInTransferListItem fileUploaded={document} onPress={onPress} />
  if (isPecRequest(document)) return <PECRequestListItem pecRequest={document} onPress={onPress} />
  return <UploadedDocumentWithResponsesListItem document={document} onPress={onPress} {...looks} />
}

type Pressable = { onPress?(): void }

const icon = (visual: 'Document' | 'Hospital') => ({ type: 'icon', visual, size: 'size32' }) as const

export const tagOption = (tag: DocumentTag | undefined): ListItemOptionProps | undefined =>
  tag?.tagText ? { type: 'colored_tag', children: tag.tagText, color: tag.tagColor } : undefined

function PECRequestListItem({ pecRequest, onPress }: Pressable & { pecRequest: PecRequestItem }) {
  const t = useT()
  const { data, isLoading } = usePecRequestStatusQuery(pecRequest.id)
  const coverEnd = useCoverEndBefore(pecRequest)
  const stage = getPecStage(pecRequest, data?.status, isLoading ? undefined : coverEnd)
  return (
    <ListItem
      title={t('app:pecRequest.title')}
      subtitle={describeStay(pecRequest, t)}
      decorProps={icon('Hospital')}
      optionProps={tagOption(toPecTag(pecRequest, stage, t))}
      hideCaret
      onPress={onPress}
    />
  )
}

function UploadedDocumentInTransferListItem({
  fileUploaded,
  onPress,
}: Pressable & { fileUploaded: FileUpload }) {
  const t = useT()
  const purpose = usePurpose(fileUploaded)
  const { postData, response, status, progress, createdAt } = fileUploaded
  if (!postData) return null

  const kinds = [postData.selected_refund_request_document_category, postData.document_type]
  const name =
    kinds.map((kind) => getLocalizedInsuranceDocumentNameForType(String(kind), t)).find(Boolean) ?? 'Document'
  const number = (response as CreatedDocument[] | null)?.[0]?.policy_scoped_id
  const title = number ? t('frShared:insuranceDocumentTitle', { name, number }) : name
  const subtitle = [purpose, recencyLine(createdAt)].filter(Boolean).join(' · ')
  const row = { title, subtitle, decorProps: icon('Document') }
  if (status === UploadStatuses.Uploading) {
    return <ListItem {...row} optionProps={{ type: 'progress', progress, 'aria-label': title }} />
  }
  const state = stateOf(fileUploaded)
  const tag =
    state === 'sent' || state === 'sending'
      ? undefined
      : ({
          tagText: t(`frShared:upload.tag.${state}`),
          tagColor: state === 'checking' ? 'grey' : 'negative',
        } as const)
  return <ListItem {...row} optionProps={tagOption(tag)} onPress={onPress} />
}

function UploadedDocumentWithResponsesListItem(props: Pressable & Looks & { document: ServerDocument }) {
  const { document, onPress, showUploaderFirstName, showThumbnail, showTag = true } = props
  const { id, firstName, createdAt, publicUri } = document
  const t = useT()
  const thumbnail = <InsuranceDocumentThumbnail document={document} style={{ width: 40, height: 40 }} />
  return (
    <JustUploadedHighlight documentId={id}>
      <ListItem
        title={getDocumentDisplayInfo(document, t).documentTitle ?? 'Document'}
        subtitle={
          showUploaderFirstName && firstName
            ? t('frShared:sentDocument.sentBy', { firstName, when: formatDateTimeByRecency(createdAt, true) })
            : recencyLine(createdAt)
        }
        decorProps={showThumbnail ? { type: 'custom', component: thumbnail } : icon('Document')}
        optionProps={showTag ? tagOption(getDocumentListItemTagInfo(document, t)) : undefined}
        hideCaret
        onPress={publicUri ? onPress : undefined}
      />
    </JustUploadedHighlight>
  )
}
