import { useEffect, useMemo, useState } from 'react'
import { MedicalConversationAuthor } from '@/api-sdk/clinic/enums'
import type { MedicalAdmin, MedicalConversationPartData } from '@/api-sdk/clinic/records'
import { isByNuo } from '../assistant/nuo'
import { useT } from '../typed'
import { useReadBody, type DecryptedBody } from './bodies'
import type { ChatMessage } from './ChatMessage'
import { isDeleted } from './deletion'
import { partToMessage } from './partToMessage'

type Part = MedicalConversationPartData
type ReadPart = [Part, DecryptedBody]

/** More than fills a screen. The newest of them show while a long conversation is still being decrypted. */
const AT_ONCE = 50
const NOBODY: MedicalAdmin[] = []

/**
 * A message shows words or one file, and a professional may send several files at once, with words: each gets a message,
 * newest first. The member's own part stays whole, since its id deletes it.
 */
function piecesOf(part: Part, { body }: DecryptedBody): Part[] {
  const isOwn = part.authorType === MedicalConversationAuthor.User
  if (!part.attachments.length || isOwn || isDeleted(part)) return [part]
  const files = [...part.attachments].reverse().map((file) => ({ ...part, attachments: [file] }))
  const pieces = body ? [{ ...part, attachments: [] }, ...files] : files
  return pieces.map((piece, index) =>
    index ? { ...piece, id: `${part.id}-${piece.attachments[0]?.id}` } : piece,
  )
}

/** The parts with their bodies, newest first. */
function useReadParts(parts: Part[] | undefined) {
  const readBody = useReadBody()
  const [read, setRead] = useState<ReadPart[]>()

  useEffect(() => {
    if (!parts) return
    let isWanted = true

    async function readPart(part: Part): Promise<ReadPart> {
      return [part, isDeleted(part) ? { body: '' } : await readBody(part)]
    }

    async function readAll(newestFirst: Part[]) {
      let done: ReadPart[] = []
      while (done.length < newestFirst.length) {
        const next = newestFirst.slice(done.length, done.length + AT_ONCE)
        const soFar = [...done, ...(await Promise.all(next.map(readPart)))]
        if (!isWanted) return
        setRead((shown) => shown ?? soFar)
        done = soFar
      }
      setRead(done)
    }

    void readAll([...parts].reverse())
    return () => void (isWanted = false)
  }, [parts, readBody])

  return parts && read
}

/**
 * The messages of a conversation's parts, newest first; nothing until the first of them are decrypted.
 * During a refresh the former messages stay. The list is shared between renders: copy it for `enrichMessages`.
 */
export function useParsePartsToKivoMessages(parts: Part[] | undefined, medicalAdmins = NOBODY) {
  const t = useT()
  const read = useReadParts(parts)
  const firstByNuo = parts?.find(isByNuo)?.id

  return useMemo(
    () =>
      read?.flatMap(([whole, body]) =>
        piecesOf(whole, body).map((part): ChatMessage => ({
          ...partToMessage(part, body, medicalAdmins, t),
          displayNuoPresentation: part.id === firstByNuo,
        })),
      ),
    [read, medicalAdmins, firstByNuo, t],
  )
}
