import { useState } from 'react'
import type { DocumentGroupContext } from '@/api-sdk/fr/enums/documents'
import { generateStringIdentifier } from '@/foundation/identifiers'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'
import { useChosenPapers } from './useChosenPapers'
import { outcomeOf, useSendPapers } from './useSendPapers'

/** The server has every paper from elsewhere, so there is no new request. */
export class KnownPapersError extends Error {
  constructor(
    readonly title: string,
    /** Of the same papers as it has them. */
    readonly documentIds: (number | undefined)[],
  ) {
    super()
  }
}

interface Group {
  title: string
  emoji: string
  context?: DocumentGroupContext
}

/** One request whose papers are read together. Each try sends only what hasn't arrived, into the same group. */
export function useGroupRequest<Name extends string>(
  { title, emoji, context }: Group,
  initial?: Parameters<typeof useChosenPapers<Name>>[0],
) {
  const [key] = useState(generateStringIdentifier)
  const { unsent, note, ...chosen } = useChosenPapers(initial)
  const { sendTogether } = useSendPapers()

  /** It does without the papers that we had from elsewhere, unless these are all. */
  async function send() {
    const waiting = unsent()
    note(waiting, [])
    const group = { key, title, emoji, context }
    const { refusals, documentGroupId } = await sendTogether(waiting, group).catch(outcomeOf)
    note(waiting, refusals)
    if (refusals.length && !documentGroupId && refusals.every(isDuplicate))
      throw new KnownPapersError(
        title,
        refusals.map(({ document_id }) => document_id),
      )
    const failure = refusals.find((error) => error && !isDuplicate(error))
    if (failure) throw failure
  }

  return { ...chosen, send }
}
