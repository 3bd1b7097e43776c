import { useFocusEffect } from '@react-navigation/native'
import {
  useCallback,
  useEffect,
  useEffectEvent,
  useId,
  useMemo,
  useRef,
  useState,
  type ReactNode,
} from 'react'
import { dropToasts } from '@/design-system'
import { neededContext } from '@/foundation/neededContext'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { useSettling } from '@/shared/common-mobile/papers/sending/queue/useSettling'
import { queue } from '../uploads/queue'
import { useForgetTries, usePaperState } from '../pages/useChosenPapers'
import { newRequest, type CareRequest } from './request'
import { useDropEmptyGroup } from './sending/useDropEmptyGroup'

type Changes = Partial<CareRequest>

interface Flow {
  /** Of the flow among the app's pages. */
  routeKey: string
  /** Closes it, whatever has become of its request. */
  leave(): void
  request: CareRequest
  /** What its notices are about, for `dropToasts`. */
  about: string
  /** Whatever comes after a wait passes a function, which gets the request as it is by then. */
  update(changes: Changes | ((request: CareRequest) => Changes)): void
  resetState(): void
}

const [Context, usePostCareActionsV2Context] = neededContext<Flow>(
  'usePostCareActionsV2Context() should only be used inside <PostCareActionsV2Provider>',
)
export { usePostCareActionsV2Context }

/** What was taken out, or has other pages or another kind now, would otherwise stay among the documents as not sent. */
function useForgetFormerPapers({ papers }: CareRequest) {
  const forgetTries = useForgetTries()
  const former = useRef(papers)
  const forget = useEffectEvent(() => {
    forgetTries(former.current.filter(({ slot }) => !papers.some((paper) => paper.slot === slot)))
    former.current = papers
  })
  useEffect(() => forget(), [papers])
}

interface Props extends Pick<Flow, 'routeKey' | 'leave'> {
  start?: CareRequest
  children: ReactNode
}

export function PostCareActionsV2ContextProvider({ routeKey, leave, start, children }: Props) {
  const [request, setRequest] = useState(() => start ?? newRequest())
  const stateOf = usePaperState()
  const sent = request.papers.filter((paper) => stateOf(paper) === 'sent')
  const isAllSent = sent.length > 0 && sent.length === request.papers.length
  const about = useId()
  useIsUnfinished(request.previewedDocs.length > 0 && !request.isSending && !isAllSent)
  // The flow shows itself what became of its request.
  useFocusEffect(useCallback(() => dropToasts(about), [about]))
  // A request that is taken up again may have arrived meanwhile.
  useSettling(queue, undefined)
  useDropEmptyGroup(request, sent.length > 0)
  useForgetFormerPapers(request)
  const flow = useMemo<Flow>(
    () => ({
      routeKey,
      leave,
      request,
      about,
      update: (changes) =>
        setRequest((old) => ({ ...old, ...(typeof changes === 'function' ? changes(old) : changes) })),
      resetState: () => setRequest(newRequest()),
    }),
    [routeKey, leave, request, about],
  )
  return <Context value={flow}>{children}</Context>
}
