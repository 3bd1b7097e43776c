import { useEffect, useState } from 'react'
import { DocumentUpload } from '@/design-system'
import { files, type LocalFile } from '@/platform/files'
import { Logger } from '@/foundation/logger'
import { useLanguage } from '@/foundation/texts'
import { AddPageButton } from '@/shared/common-mobile/papers/choosing/pages/AddPageButton'
import { useT } from '../../../typed'
import type { DocumentState } from './documentState'
import { usePickDocument } from './usePickDocument'

export interface DocumentUploadButtonProps {
  documentState: DocumentState
  documentStateAction(state: DocumentState): void
  title: string
  /** In place of the card's own. */
  subtitle?: string
  required?: boolean
  isUploading?: boolean
  /** In place of opening the picker. */
  onPress?(): void
}

/** The card of one slot. */
export function DocumentUploadButton(props: DocumentUploadButtonProps) {
  const { documentState, documentStateAction, title, required } = props
  const { status, localFile } = documentState
  const t = useT()
  const pickDocument = usePickDocument()
  const { size, imageURL } = useFileFacts(localFile?.fileUri)

  function subtitle() {
    if (status === 'empty') return t(`app:postCare.getReimbursed.${required ? 'mandatory' : 'ifAny'}`)
    if (!localFile || status === 'done') return undefined
    const replace = t('app:postCare.getReimbursed.replaceDocument')
    return size ? `${replace} (${t('app:documentUpload.size', { size })})` : replace
  }

  const take = (file: LocalFile) => documentStateAction({ status: 'picked', localFile: file })
  return (
    <>
      <DocumentUpload
        title={title}
        subtitle={props.subtitle ?? subtitle()}
        imageURL={imageURL}
        icon={status === 'empty' ? undefined : 'Check'}
        disabled={props.isUploading || status === 'done'}
        onPress={props.onPress ?? (() => pickDocument(title, take))}
      />
      {localFile && status === 'picked' && (
        <AddPageButton disabled={props.isUploading} onPress={() => pickDocument(title, take, [localFile])} />
      )}
    </>
  )
}

/** The size in megabytes, as "1,50", and the address for a thumbnail. Nothing until they are known. */
function useFileFacts(uri: string | undefined) {
  const language = useLanguage()
  const [read, setRead] = useState<{ uri: string; fileSizeInMB: string; imageURL: string }>()
  useEffect(() => {
    if (!uri) return
    Promise.all([files.size(uri), files.displayUri(uri)]).then(
      ([bytes, imageURL]) => {
        // No file weighs nothing.
        const fileSizeInMB = Math.max(bytes / 1024 / 1024, 0.01).toFixed(2)
        Logger.info('File size in MB:', { fileSizeInMB })
        setRead({ uri, fileSizeInMB, imageURL })
      },
      (error) => Logger.error('Error getting file size:', { error }),
    )
  }, [uri])
  if (!read || read.uri !== uri) return {}
  const { fileSizeInMB, imageURL } = read
  return { size: language === 'en' ? fileSizeInMB : fileSizeInMB.replace('.', ','), imageURL }
}
