import { useRef, useState } from 'react'
import { useStore } from 'react-redux'
import { useCurrentUserId } from '@/api-sdk/core'
import { InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import { useVisibleInsuranceDocumentsQuery } from '@/api-sdk/fr/insurance/documents'
import type { LocalFile } from '@/platform/files'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'
import { generateStringIdentifier } from '@/foundation/identifiers'
import { useSendGuard } from '@/foundation/useSendGuard'
import type { FrState } from '../../../store/frStore'
import { newPaper, paperState, withRefusals, type Paper } from '../../papers/pages/paper'
import { useForgetTries } from '../../papers/pages/useChosenPapers'
import { outcomeOf, useSendPapers } from '../../papers/pages/useSendPapers'
import { wasRefused } from '../../papers/sent/documentTags'
import { release } from './pages'

/** We have it from elsewhere, so the server refuses it. */
interface LeftOut {
  fileName?: string | null
  page: number
}

/** One quote, from the first try until it is received. */
interface Quote {
  /** Of all tries, also of those from the list of documents. */
  key: string
  hasArrived?: boolean
  leftOut: LeftOut[]
}

const newQuote = (): Quote => ({ key: generateStringIdentifier(), leftOut: [] })

export type Outcome =
  { is: 'sent'; leftOut: LeftOut[] } | { is: 'duplicate'; documentId: number; isHeldQuote: boolean }

/** The pages of a quote, and their sending. What has arrived leaves the list, the rest stays for a second try. */
export function useSendQuote() {
  const store = useStore<FrState>()
  const documents = useVisibleInsuranceDocumentsQuery(useCurrentUserId())
  const [papers, draw] = useState<readonly Paper[]>([])
  const { guard, isSending, failure } = useSendGuard()
  const { sendTogether } = useSendPapers()
  const forgetTries = useForgetTries()
  // Apart from the page's state, since a second try may come after the page is gone.
  const sending = useRef({ papers, quote: newQuote() }).current

  function setPapers(change: (all: readonly Paper[]) => readonly Paper[]) {
    sending.papers = change(sending.papers)
    draw(sending.papers)
  }

  function replace(papers: readonly Paper[], others: readonly Paper[]) {
    forgetTries(papers.filter((paper) => !others.includes(paper)))
    setPapers((all) => [...others, ...all.filter((paper) => !papers.includes(paper))])
  }

  async function describeTwin(documentId: number): Promise<Outcome> {
    const twin = (await documents.refetch()).data?.find(({ id }) => id === documentId)
    // Of one that we have refused, no estimate will come.
    const isHeldQuote = !twin || (twin.type === InsuranceDocumentTypes.Quote && !wasRefused(twin))
    return { is: 'duplicate', documentId, isHeldQuote }
  }

  async function uploadDocuments(): Promise<Outcome> {
    const { quote } = sending
    // An answer may have been lost, and the document found on the server since.
    const { fileUploads } = store.getState()
    const waiting = sending.papers.filter((paper) => paperState(paper, fileUploads) !== 'sent')
    quote.hasArrived ||= waiting.length < sending.papers.length
    const released = release(waiting)
    setPapers((all) => all.filter((paper) => waiting.includes(paper)))
    replace(waiting, released)

    const request = { key: quote.key, title: 'Devis', emoji: '🔎' }
    const settings = { documentType: InsuranceDocumentTypes.Quote }
    const { refusals } = await sendTogether(released, request, settings).catch(outcomeOf)
    const isDone = (paper: Paper) => {
      const refusal = refusals[released.indexOf(paper)]
      return released.includes(paper) && (!refusal || isDuplicate(refusal))
    }
    setPapers((all) =>
      withRefusals(
        all.filter((paper) => !isDone(paper)),
        released,
        refusals,
      ),
    )
    quote.hasArrived ||= refusals.includes(undefined)
    quote.leftOut.push(
      ...released.flatMap(({ pages }, index) =>
        isDuplicate(refusals[index]) ? { fileName: pages[0]?.fileName, page: index + 1 } : [],
      ),
    )
    const refusal = refusals.find((error) => error && !isDuplicate(error))
    if (refusal) throw refusal
    sending.quote = newQuote()
    const duplicate = refusals.find(isDuplicate)
    if (!duplicate || quote.hasArrived) return { is: 'sent', leftOut: quote.leftOut }
    // A refusal may name it by a text, where the lists have a number.
    return describeTwin(Number(duplicate.document_id))
  }

  return {
    papers,
    isSending,
    failure,
    /** `hasMore`: the member has added pages meanwhile. */
    send: (tell: (outcome: Outcome, hasMore: boolean) => void) =>
      guard(async () => tell(await uploadDocuments(), sending.papers.length > 0)),
    /** A page counts once, however often it is confirmed. */
    add: ({ fileUri, fileName, mimeType }: LocalFile) =>
      setPapers((all) =>
        all.some(({ pages }) => pages.some((page) => page.fileUri === fileUri))
          ? all
          : [...all, newPaper([{ fileUri, fileName, mimeType }])],
      ),
    remove: (paper: Paper) => replace([paper], []),
    changePages: (paper: Paper, pages: LocalFile[]) => replace([paper], [newPaper(pages)]),
  }
}
