import { useState } from 'react'
import { useMedicalConversationsForListQuery } from '@/api-sdk/clinic/conversations'
import { isRefusal, SessionEndedError, useApiSdk } from '@/api-sdk/core'
import type { MedicalConversationData } from '@/api-sdk/clinic/records'
import { onSignOut } from '@/foundation/signOut'
import { subjectOf } from '../conversationRoute'
import type { ConversationTarget } from '../routes'
import { markOf, outbox } from './outbox'

/** Those that have no conversation so far. */
const beginnings = new Map<string, Beginning>()
onSignOut(() => beginnings.clear())

type Beginning = ReturnType<typeof createBeginning>

/** The conversation that has any of these messages, by their `markOf`. */
export const findHolding = (marks: string[], conversations: MedicalConversationData[]) =>
  conversations.find(({ medicalConversationParts: parts }) =>
    parts.some(({ id, attachments }) =>
      [id, ...attachments.map(({ filename }) => filename)].some((mark) => marks.includes(mark)),
    ),
  )

/** What the pages have in common on which one conversation may begin. */
function createBeginning(subject: string) {
  /** Sent as the first message, maybe before a restart, without an answer so far. Any may have opened the conversation. */
  const tried = new Set(outbox.read(subject).map(markOf))
  let turn: Promise<unknown> = Promise.resolve()
  let openedId: string | undefined

  function settle(id: string) {
    // A photo that is sent again may tell it once more, and by then another one is beginning.
    if (openedId) return id
    openedId = id
    // Whoever comes from now on begins another one.
    beginnings.delete(subject)
    outbox.move(subject, id)
    return id
  }

  /** The conversation that another first message has opened. The server knows that message, but no other. */
  async function findOpened(mark: string, getConversations: () => Promise<MedicalConversationData[]>) {
    const others = [...tried].filter((id) => id !== mark)
    if (!others.length) return undefined
    const found = findHolding(others, await getConversations())
    return found && settle(found.id)
  }

  async function open(mark: string, create: () => Promise<string>) {
    tried.add(mark)
    try {
      return settle(await create())
    } catch (error) {
      if (isRefusal(error)) tried.delete(mark)
      throw error
    }
  }

  return {
    getOpened: () => openedId,
    settle,

    /** They take turns, so that only one opens the conversation. `isNew` tells that it was this one. */
    begin(
      mark: string,
      getConversations: () => Promise<MedicalConversationData[]>,
      create: () => Promise<string>,
    ) {
      const begun = turn.then(async () => {
        const known = openedId ?? (await findOpened(mark, getConversations))
        return known ? { id: known, isNew: false } : { id: await open(mark, create), isNew: true }
      })
      turn = begun.catch(() => {})
      return begun
    },
  }
}

function beginningOf(subject: string) {
  const beginning = beginnings.get(subject) ?? createBeginning(subject)
  beginnings.set(subject, beginning)
  return beginning
}

/**
 * For a first message whose answer was lost, once the server's list holds it. Its page goes on in that conversation, and
 * the next question begins one of its own.
 */
export const noteFirstArrived = (target: ConversationTarget, medicalConversationId: string) =>
  beginningOf(subjectOf(target)).settle(medicalConversationId)

/** Words and photos begin a conversation on different pages, and must end up in the same one. */
export function useFirstMessages({ medicalConversationId, specialty, topic }: ConversationTarget) {
  const sdk = useApiSdk()
  // Each page keeps it: a photo that is sent again still finds the conversation that the words have opened meanwhile.
  const [{ getOpened, settle, begin }] = useState(() => beginningOf(subjectOf({ specialty, topic })))
  return {
    getOpened,
    /** For a first message that turns out to have arrived. */
    noteOpened: settle,

    /**
     * Gives the conversation that has the message. `create` sends it and gives the new conversation's id. If there is one
     * by then, `reply` sends it there.
     */
    async send(mark: string, create: () => Promise<string>, reply: (id: string) => Promise<unknown>) {
      if (medicalConversationId) {
        await reply(medicalConversationId)
        return medicalConversationId
      }
      const hasSessionEnded = sdk.rawApi.authHelpers.watchSession()
      // What has waited for another's answer must not leave in the name of whoever has signed in meanwhile.
      async function unlessEnded<Answer>(act: () => Promise<Answer>) {
        if (hasSessionEnded()) throw new SessionEndedError()
        return act()
      }
      const getConversations = () => unlessEnded(() => useMedicalConversationsForListQuery.fetch(sdk))
      const { id, isNew } = await begin(mark, getConversations, () => unlessEnded(create))
      if (!isNew) await unlessEnded(() => reply(id))
      return id
    },
  }
}

export type FirstMessages = ReturnType<typeof useFirstMessages>
