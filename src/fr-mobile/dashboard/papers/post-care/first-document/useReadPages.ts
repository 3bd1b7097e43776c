import { useEffect, useRef, useState } from 'react'
import {
  useRetrieveCategoryFromDocumentMutation,
  type RecognizedDocument,
} from '@/api-sdk/fr/insurance/documentRecognition'
import { UnreadablePageError } from '@/platform/joinPages'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { toOneFile } from '@/shared/common-mobile/papers/sending/toOneFile'
import { useT } from '../../../../typed'
import { notStartedText } from '../../uploads/claimDocuments'
import { usePostCareActionsV2Context } from '../context'
import { toPaper, type Paper } from '../request'

/** Makes one file of the pages and asks the server what it is. `onRead` gets nothing when it couldn't say. */
export function useReadPages(onRead: (reading: RecognizedDocument | undefined) => void) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { request, update } = usePostCareActionsV2Context()
  const { mutateAsync: recognize } = useRetrieveCategoryFromDocumentMutation()
  /** How far the joining is, from 0 to 1; nothing while idle. */
  const [progress, setProgress] = useState<number>()
  const [problem, setProblem] = useState<string>()
  const running = useRef<object>(null)

  function stop() {
    running.current = null
    setProgress(undefined)
  }
  useEffect(() => stop, [])

  async function handleRetrieveCategory(fileUpload: Paper) {
    const track = (status: string) =>
      trackEvent({ name: 'fetch_category_for_document', properties: { status } })
    try {
      const reading = await recognize({ fileUpload })
      track('success')
      return reading
    } catch (error) {
      track(error === 'timeout' ? 'timeout' : 'error')
      return undefined
    }
  }

  function explain(error: Error) {
    if (!(error instanceof UnreadablePageError)) return setProblem(notStartedText(error, t))
    update({ previewedDocs: request.previewedDocs.filter((_, index) => index !== error.index) })
    setProblem(t('frShared:postCareActionsScreenV2.home.unreadablePage', { page: error.index + 1 }))
  }

  async function start() {
    if (running.current) return
    const run = (running.current = {})
    const isWanted = () => running.current === run
    const advance = (ratio: number) => {
      if (!isWanted()) throw new Error('The member has stopped the joining')
      setProgress(ratio)
    }
    setProblem(undefined)
    try {
      advance(0)
      const { previewedDocs: pages } = request
      const firstUploadedFile =
        request.firstUploadedFile ?? toPaper(await toOneFile(pages, { onProgress: advance }), pages)
      advance(1)
      update({ firstUploadedFile })
      const reading = await handleRetrieveCategory(firstUploadedFile)
      if (!isWanted()) return
      update({ reading })
      onRead(reading)
    } catch (error) {
      if (isWanted()) explain(error as Error)
    } finally {
      if (isWanted()) stop()
    }
  }

  return { start, stop, progress, problem, forgetProblem: () => setProblem(undefined) }
}
