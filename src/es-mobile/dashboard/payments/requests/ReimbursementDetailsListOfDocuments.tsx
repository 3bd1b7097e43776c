import { useRawApi } from '@/api-sdk/core'
import type { ReimbursementRequestDocument } from '@/api-sdk/es/claims'
import { colors, ListHeader, ListItem, type DecorProps } from '@/design-system'
import { SecuredFastImage } from '@/shared/common-mobile/pictures/SecuredFastImage'
import { useOpen, useT } from '../../../typed'

interface Props {
  documents: ReimbursementRequestDocument[]
  /** Under each document's name. */
  datetimeSubmittedRequest?: string
  thumbnailSize: 'medium' | 'small'
}

/** An address may go on after its extension. */
const PICTURE = /\.(jpe?g|png|bmp|gif)/i

function decorOf(uri: string | null | undefined, isSmall: boolean): DecorProps {
  if (!uri || !PICTURE.test(uri))
    return { type: 'icon', visual: 'Document', variant: 'blue-to-pink', size: isSmall ? 'size32' : 'size40' }
  return { type: 'custom', component: <Thumbnail uri={uri} side={isSmall ? 36 : 40} /> }
}

function Thumbnail({ uri, side }: { uri: string; side: number }) {
  const { apiHost } = useRawApi()
  const style = { width: side, height: side, borderRadius: 8, borderWidth: 1, borderColor: colors.grey200 }
  // A path may begin with the API's own, which the address of the host ends in.
  const address = uri.startsWith('/') ? apiHost + uri.replace(/^\/api\//, '/') : uri
  return <SecuredFastImage uri={address} resizeMode="cover" style={style} />
}

export function ReimbursementDetailsListOfDocuments({
  documents,
  datetimeSubmittedRequest,
  thumbnailSize,
}: Props) {
  const t = useT()
  const open = useOpen()
  const isSmall = thumbnailSize === 'small'
  const count = documents.length
  const labelAt = (index: number) =>
    count === 1
      ? t('app:postCare.reimbursementDetails.attachedDocument.invoice')
      : t('app:postCare.reimbursementDetails.attachedDocument.titleForMultipleDocuments', {
          position: index + 1,
        })

  return (
    <>
      <ListHeader
        title={t('app:postCare.reimbursementDetails.attachedDocument.sectionHeaderDocument', { count })}
      />
      {documents.map(({ id, typeToDisplay, publicUri: fileUri, contentType }, index) => {
        const title = typeToDisplay || labelAt(index)
        return (
          <ListItem
            key={id}
            title={title}
            subtitle={datetimeSubmittedRequest}
            size={isSmall ? 'md' : undefined}
            decorProps={decorOf(fileUri, isSmall)}
            onPress={
              fileUri ? open('DocumentPreview', { fileUri, documentType: contentType, title }) : undefined
            }
          />
        )
      })}
    </>
  )
}
