import { useRef, useState } from 'react'
import { useStore } from 'react-redux'
import { SessionEndedError } from '@/api-sdk/core'
import { dropToasts } from '@/design-system'
import { useIsMounted } from '@/foundation/hooks'
import { useSendGuard } from '@/foundation/useSendGuard'
import type { FrState } from '../../../../store/frStore'
import { useT, type FrNavigation } from '../../../../typed'
import { useUploadDocuments } from '../../custom-upload/useUploadDocuments'
import { usePostCareActionsV2Context } from '../context'
import { documentsOf, isSent, type CareRequest } from '../request'
import { afterSending } from '../steps'
import { useAnswers } from '../useAnswers'
import { followRows } from './followRows'
import { withOutcome } from './outcome'
import { tellElsewhere } from './tellElsewhere'

/** `send` uploads what hasn't arrived yet, then shows how it went. It takes a request changed in the same press. */
export function useSendRequest(
  navigation: Pick<FrNavigation, 'navigate' | 'reset' | 'getState' | 'isFocused'>,
) {
  const t = useT()
  const store = useStore<FrState>()
  const { request, about, routeKey, update } = usePostCareActionsV2Context()
  const { hub, person, hasFamily } = useAnswers()
  const isMounted = useIsMounted()
  const { guard } = useSendGuard()
  const [problem, setProblem] = useState<string>()
  // Apart from the request, whose context is gone once the flow is left.
  const queued = useRef<CareRequest['uploadIds']>({})
  const { uploadDocuments } = useUploadDocuments((fileUri, { id }) => {
    queued.current = { ...queued.current, [fileUri]: id }
    update({ uploadIds: queued.current })
  })

  async function upload(sent: CareRequest) {
    if (!hub) return undefined
    const pending = documentsOf(sent).filter((document) => !isSent(document))
    const { title, emoji, key } = hub
    const profileId = person?.insuranceProfileId
    const result = await uploadDocuments(title, emoji, pending, sent.documentGroupId, null, profileId, key)
    return withOutcome(sent, result)
  }

  async function deliver(sent: CareRequest) {
    if (!documentsOf(sent).length) return
    setProblem(undefined)
    dropToasts(about)
    queued.current = sent.uploadIds
    update({ ...sent, isSending: true })
    const outcome = await upload(sent).catch((error) => {
      // Whoever holds the phone by now must not read of this care.
      if (error instanceof SessionEndedError) throw error
      return undefined
    })
    const request = { ...(outcome ?? sent), uploadIds: queued.current, isSending: false }
    update(request)
    if (!navigation.isFocused()) {
      const latest = followRows(request, store, () => dropToasts(about))
      tellElsewhere({ request, latest, about, care: hub?.title ?? '', routeKey, t })
    }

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

  // Whoever seemed to be alone wasn't asked whom it is for, and the household may have been refreshed since.
  const lacksPerson = hasFamily && !person && !request.documentGroupId
  const send = async (sent = request) =>
    lacksPerson
      ? navigation.navigate('SelectBeneficiaryUploadFlow', { isChange: true })
      : guard(() => deliver(sent))

  return { send, problem, isSending: Boolean(request.isSending) }
}
