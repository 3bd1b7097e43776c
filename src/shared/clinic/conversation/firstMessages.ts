import { useState } from 'react'
import { useMedicalConversationsForListQuery } from '@/api-sdk/clinic/conversations'
import { isRefusal, useApiSdk } from '@/api-sdk/core'
import { onSignOut } from '@/foundation/signOut'
import type { ConversationTarget } from '../routes'

interface Beginning {
  /** Sent as the first message, without an answer so far. Any of them may have opened the conversation. */
  tried: Set<string>
  underWay?: Promise<string | undefined>
  /** The conversation, once there is one. */
  opened?: string
}

/** Those without a conversation so far. */
const beginnings = new Map<string, Beginning>()
onSignOut(() => beginnings.clear())

function beginningOf(subject: string) {
  const known = beginnings.get(subject) ?? { tried: new Set() }
  beginnings.set(subject, known)
  return known
}

/** Words and photos begin a conversation on different pages, and must end up in the same one. */
export function useFirstMessages({ specialty, topic }: ConversationTarget) {
  const sdk = useApiSdk()
  const subject = `${specialty} ${topic}`
  // Kept by each page: a photo that is sent again later still finds what the words have opened meanwhile.
  const [beginning] = useState(() => beginningOf(subject))

  function settle(id: string) {
    beginning.opened = id
    if (beginnings.get(subject) === beginning) beginnings.delete(subject)
    return id
  }

  /** The conversation that another first message has opened. The server knows that message, but no other. */
  async function findOpened(messageId: string) {
    const opened = beginning.opened ?? (await beginning.underWay)
    if (opened) return opened
    const others = [...beginning.tried].filter((id) => id !== messageId)
    if (!others.length) return undefined
    const conversations = await useMedicalConversationsForListQuery.fetch(sdk)
    const found = conversations.find((one) =>
      one.medicalConversationParts.some(({ id }) => others.includes(id)),
    )
    return found && settle(found.id)
  }

  /** `create` sends the message, and gives the new conversation's id. */
  async function open(messageId: string, create: () => Promise<string>) {
    beginning.tried.add(messageId)
    const creation = create()
    beginning.underWay = creation.catch(() => undefined)
    try {
      return settle(await creation)
    } catch (error) {
      if (isRefusal(error)) beginning.tried.delete(messageId)
      throw error
    } finally {
      beginning.underWay = undefined
    }
  }

  return { findOpened, open }
}
