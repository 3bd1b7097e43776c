/*
 * Runs the joining and the recognition of the pages as one cancellable job. The joined file and
 * the reading go into the shared request, while the progress and the problem stay local to the
 * hook. A ref marks the current run, and each later step checks it before it touches anything the
 * member can see.
 */
import { useEffect, useRef, useState } from 'react'
import {
  useRetrieveCategoryFromDocumentMutation,
  type RecognizedDocument,
} from '@/api-sdk/fr/insurance/documentRecognition'
import type { LocalFile } from '@/platform/files'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { toOneFile } from '@/shared/common-mobile/papers/sending/toOneFile'
import { useT } from '../../../../typed'
import { notStartedText } from '../../uploads/claimDocuments'
import { usePostCareActionsV2Context } from '../context'

/** Makes one file of the pages and asks the server what it is. `onRead` gets nothing when it couldn't say. */
export function useReadPages(onRead: (reading: RecognizedDocument | undefined) => void) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { request, update } = usePostCareActionsV2Context()
  const { mutateAsync: recognize } = useRetrieveCategoryFromDocumentMutation()
  /** How far the joining is, from 0 to 1; nothing while idle. */
  const [progress, setProgress] = useState<number>()
  const [problem, setProblem] = useState<string>()
  // A new object for each run. After a stop and a new start, the old run no longer matches and its
  // late results are dropped.
  const running = useRef<object>(null)

  function stop() {
    running.current = null
    setProgress(undefined)
  }
  useEffect(() => stop, [])

  // Never rejects: a failed recognition gives undefined, so the member goes on without a reading
  // and sees no problem.
  async function handleRetrieveCategory(fileUpload: LocalFile) {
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

  async function start() {
    if (running.current) return
    const run = (running.current = {})
    const isWanted = () => running.current === run
    const advance = (ratio: number) => {
      // Gets a stopped run out of the joining. The catch below sees that it isn't wanted and shows
      // nothing.
      if (!isWanted()) throw new Error('The member has stopped the joining')
      setProgress(ratio)
    }
    setProblem(undefined)
    try {
      advance(0)
      const { previewedDocs: pages } = request
      const firstUploadedFile = request.firstUploadedFile ?? (await toOneFile(pages, { onProgress: advance }))
      advance(1)
      // Kept before the recognition, so that a stop during the reading doesn't cost another
      // joining while the pages stay the same.
      update({ firstUploadedFile })
      const reading = await handleRetrieveCategory(firstUploadedFile)
      // `stop` doesn't cancel the call to the server; its answer is ignored here.
      if (!isWanted()) return
      update({ reading })
      onRead(reading)
    } catch (error) {
      if (isWanted()) setProblem(notStartedText(error as Error, t))
    } finally {
      if (isWanted()) stop()
    }
  }

  return { start, stop, progress, problem, forgetProblem: () => setProblem(undefined) }
}
