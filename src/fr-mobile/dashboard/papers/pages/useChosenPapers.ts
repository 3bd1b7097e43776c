import { useState } from 'react'
import { useStore } from 'react-redux'
import type { RequestError } from '@/api-sdk/core'
import type { FrState } from '../../../store/frStore'
import { useAppSelector, useTypedDispatch } from '../../../store/hooks'
import { insuranceDocumentUploadRemoveAction } from '../uploads/queue'
import { countPagesOnlyHere, paperState, withRefusals, type Paper } from './paper'

/** How papers stand, as the list of uploads has it. */
export function usePaperState() {
  const uploads = useAppSelector(({ fileUploads }) => fileUploads)
  return (paper: Paper) => paperState(paper, uploads)
}

/** How many pages would be lost with their page. */
export const usePagesOnlyHere = (papers: readonly Paper[]) =>
  useAppSelector(({ fileUploads }) => countPagesOnlyHere(papers, fileUploads))

/** For papers that their page gives up. Their tries would otherwise stay among the documents as not sent. */
export function useForgetTries() {
  const dispatch = useTypedDispatch()
  return (papers: readonly Paper[]) =>
    dispatch((_, getState) => {
      for (const entry of getState().fileUploads)
        if (papers.some(({ slot }) => slot === entry.slot))
          void dispatch(insuranceDocumentUploadRemoveAction(entry))
    })
}

type Papers<Name extends string> = Partial<Record<Name, Paper>>

/** What a page has gathered, each paper under the name of its card. */
export function useChosenPapers<Name extends string>(initial: () => Papers<Name> = () => ({})) {
  const store = useStore<FrState>()
  const stateOf = usePaperState()
  const forgetTries = useForgetTries()
  const [papers, setPapers] = useState(initial)
  const all = Object.values<Paper | undefined>(papers).filter((paper) => !!paper)

  /** In place of the card's former paper. */
  function choose(name: Name, paper?: Paper) {
    const former = papers[name]
    if (former) forgetTries([former])
    setPapers((now) => ({ ...now, [name]: paper }))
  }

  /** As the list of uploads has it by now: a second try may come after the page is gone. */
  const unsent = () => all.filter((paper) => paperState(paper, store.getState().fileUploads) !== 'sent')

  /** Keeps why each of these wasn't taken, in their order. */
  const note = (tried: readonly Paper[], refusals: readonly (RequestError | undefined)[]) =>
    setPapers((now) => {
      const entries = Object.entries<Paper | undefined>(now)
      const noted = entries.map(([name, one]) => [name, one && withRefusals([one], tried, refusals)[0]])
      return Object.fromEntries(noted) as Papers<Name>
    })

  return { papers, all, pagesOnlyHere: usePagesOnlyHere(all), stateOf, choose, unsent, note }
}
