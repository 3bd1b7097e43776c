export interface AttachmentInfo {
  id: string
  filename: string
  /** Encrypted end to end, for the member and the doctors' group. */
  isInternallyEncrypted?: boolean
}

const PREFIX = '[attachment]'
const SEPARATOR = '::'
const ENCRYPTED = 'internally_encrypted'

export const isSerializedAttachmentInfo = (text: string | null | undefined) => !!text?.startsWith(PREFIX)

/** The text of a message that carries a file. */
export const serializeAttachmentInfo = ({ id, filename, isInternallyEncrypted }: AttachmentInfo) =>
  PREFIX + [id, isInternallyEncrypted ? ENCRYPTED : 'cleartext', filename].join(SEPARATOR)

/** Anybody can type such a text, so neither the id nor the name is safe to use as it is. */
export function deserializeAttachmentInfo(text: string | null | undefined) {
  const fields = isSerializedAttachmentInfo(text) ? text?.slice(PREFIX.length).trim().split(SEPARATOR) : []
  const [id, mode, filename] = fields ?? []
  return { id, filename, isInternallyEncrypted: mode === ENCRYPTED }
}
