import { useRef, useState } from 'react'
import { useIsMounted } from '@/foundation/hooks'
import { useT, type FrNavigation } from '../../../../typed'
import { useUploadDocuments } from '../../custom-upload/useUploadDocuments'
import { usePostCareActionsV2Context } from '../context'
import { documentsOf, isSent, type CareRequest } from '../request'
import { afterSending } from '../steps'
import { useAnswers } from '../useAnswers'
import { earlierCopyOf, withOutcome } from './outcome'
import { useDropUploads } from './useDropUploads'
import { useGroup } from './useGroup'

/** `send` uploads what hasn't arrived yet, then shows how it went. It takes a request changed in the same press. */
export function useSendRequest(navigation: Pick<FrNavigation, 'reset' | 'getState'>) {
  const t = useT()
  const { request, update } = usePostCareActionsV2Context()
  const { hub, person } = useAnswers()
  const { documentIdsOf } = useGroup()
  const dropUploads = useDropUploads()
  const isMounted = useIsMounted()
  const isRunning = useRef(false)
  const [problem, setProblem] = useState<string>()
  const { uploadDocuments } = useUploadDocuments((fileUri, { id }) => {
    dropUploads([fileUri]) // the earlier attempt
    update(({ uploadIds }) => ({ uploadIds: { ...uploadIds, [fileUri]: id } }))
  })

  async function upload(sent: CareRequest) {
    if (!hub) return undefined
    const pending = documentsOf(sent).filter((document) => !isSent(document))
    const { title, emoji, key } = hub
    const profileId = person?.insuranceProfileId
    const result = await uploadDocuments(title, emoji, pending, sent.documentGroupId, null, profileId, key)
    if (!result) return undefined
    const isInDoubt = result.uploads.some((one) => earlierCopyOf(one, sent))
    return withOutcome(sent, result, isInDoubt ? await documentIdsOf(result.documentGroupId) : [])
  }

  async function send(sent = request) {
    if (isRunning.current || !documentsOf(sent).length) return
    isRunning.current = true
    setProblem(undefined)
    update({ ...sent, isSending: true })
    const outcome = await upload(sent).catch(() => undefined)
    isRunning.current = false
    update(({ uploadIds }) => ({ ...outcome, uploadIds, isSending: false }))

    if (!outcome) setProblem(t('frShared:postCareActionsScreenV2.notSent'))
    else if (isMounted.current) {
      const open = navigation.getState().routes
      const routes = afterSending(outcome).map((name) => ({
        name,
        key: open.find((one) => one.name === name)?.key,
      }))
      navigation.reset({ routes })
    }
  }

  return { send, problem, isSending: Boolean(request.isSending) }
}
