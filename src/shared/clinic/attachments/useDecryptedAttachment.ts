import { useEffect } from 'react'
import { useDownloadAttachmentQuery } from '@/api-sdk/clinic/attachments'
import type { MedicalConversationAttachment } from '@/api-sdk/clinic/records'
import { useApiQuery } from '@/api-sdk/core'
import { useEncryptionKeys } from '@/encryption'
import { parseMimeType } from '@/foundation/files'
import { generateStringIdentifier } from '@/foundation/identifiers'
import { Logger } from '@/foundation/logger'
import { UNKNOWN_MIME_TYPE } from '@/platform/fileNames'
import { files } from '@/platform/files'
import { useConfig } from '@/shared/common-mobile/config/ConfigProvider'
import { extensionFor } from '@/shared/common-mobile/papers/sending/copies'
import { MissingKeyError, useEncryptionForKivoClinicMember } from '../useEncryptionForKivoClinicMember'

export interface DecryptedFile {
  uri: string
  name: string
  mimeType: string
}

export type AttachmentFailure = 'notLoaded' | 'missingKeys' | 'unreadable'

/** A professional's file may have any name. What can't be shown here can still be shared with an app that knows it. */
export const typeOf = ({ filename, contentType }: MedicalConversationAttachment) =>
  parseMimeType(filename) ?? (contentType || UNKNOWN_MIME_TYPE)

/** Downloads and decrypts an attachment once for each run of the app, however many messages show it. */
export function useDecryptedAttachment(attachment: MedicalConversationAttachment) {
  const { id, filename } = attachment
  // A server that doesn't mark its files encrypts them all the same.
  const isInternallyEncrypted = attachment.isInternallyEncrypted ?? true
  const { env } = useConfig()
  const { hasKeys } = useEncryptionKeys()
  const { readAndDecryptFile } = useEncryptionForKivoClinicMember()
  const download = useDownloadAttachmentQuery(id)

  async function decrypt(downloaded: string): Promise<DecryptedFile> {
    const mimeType = typeOf(attachment)
    const extension = extensionFor({ fileUri: downloaded, fileName: filename, mimeType })
    try {
      if (!isInternallyEncrypted && env !== 'dev')
        throw new Error('unable to decrypt attachment, file is not interencrypted')
      const uri = isInternallyEncrypted
        ? await readAndDecryptFile(downloaded, extension)
        : await files.copy(downloaded, 'downloads', `${generateStringIdentifier()}.${extension}`)
      return { uri, name: filename, mimeType }
    } catch (error) {
      // The name of a medical document tells too much.
      Logger.warn(`Failed to decrypt medical chat attachment at ${id}, ${extension}`, { error })
      throw error
    }
  }

  // Each download has an address of its own, so a retry decrypts anew.
  const clear = useApiQuery(
    [`attachment-${id}`, download.data, filename, isInternallyEncrypted],
    () => decrypt(download.data as string),
    {
      shape: { uri: 'string', name: 'string', mimeType: 'string' },
      enabled: !!download.data,
      saved: false,
      staleTime: 'static',
    },
  )

  const { refetch: decryptAgain } = clear
  const lacksKeys = clear.error instanceof MissingKeyError
  useEffect(() => {
    if (hasKeys && lacksKeys) void decryptAgain({ cancelRefetch: false })
  }, [hasKeys, lacksKeys, decryptAgain])

  function failure(): AttachmentFailure | undefined {
    if (download.isFetching || clear.isFetching) return undefined
    if (!id || download.isError) return 'notLoaded'
    if (clear.isError) return lacksKeys ? 'missingKeys' : 'unreadable'
    return undefined
  }

  return {
    file: download.isFetching ? undefined : clear.data,
    failure: failure(),
    retry: () => void download.refetch(),
  }
}
