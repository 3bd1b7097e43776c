import { useMedicalConversationsForListQuery } from '@/api-sdk/clinic/conversations'
import { isRefusal, useApiSdk } from '@/api-sdk/core'
import { onSignOut } from '@/foundation/signOut'
import type { ConversationTarget } from '../routes'

interface Beginning {
  /** Sent as the first message, without an answer so far. Any of them may have opened the conversation. */
  tried: Set<string>
  underWay?: Promise<string | undefined>
}

const beginnings = new Map<string, Beginning>()
onSignOut(() => beginnings.clear())

/** Words and photos begin a conversation on different pages, and must end up in the same one. */
export function useFirstMessages({ specialty, topic }: ConversationTarget) {
  const sdk = useApiSdk()
  const subject = `${specialty} ${topic}`

  function beginning() {
    const known = beginnings.get(subject) ?? { tried: new Set() }
    beginnings.set(subject, known)
    return known
  }

  /** The conversation that another first message has opened. The server knows that message, but no other. */
  async function findOpened(messageId: string) {
    const { underWay, tried } = beginning()
    const opened = await underWay
    if (opened) return opened
    const others = [...tried].filter((id) => id !== messageId)
    if (!others.length) return undefined
    const conversations = await useMedicalConversationsForListQuery.fetch(sdk)
    const found = conversations.find((one) =>
      one.medicalConversationParts.some(({ id }) => others.includes(id)),
    )
    if (found) beginnings.delete(subject)
    return found?.id
  }

  /** `create` sends the message, and gives the new conversation's id. */
  async function open(messageId: string, create: () => Promise<string>) {
    const current = beginning()
    current.tried.add(messageId)
    const creation = create()
    current.underWay = creation.catch(() => undefined)
    try {
      const id = await creation
      beginnings.delete(subject)
      return id
    } catch (error) {
      if (isRefusal(error)) current.tried.delete(messageId)
      throw error
    } finally {
      current.underWay = undefined
    }
  }

  return { findOpened, open }
}
