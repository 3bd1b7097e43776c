import { useState } from 'react'
import { useStore } from 'react-redux'
import { dropToasts } from '@/design-system'
import { useIsMounted } from '@/foundation/hooks'
import { useSendGuard } from '@/foundation/useSendGuard'
import { refusalText } from '@/shared/common-mobile/papers/choosing/refusalText'
import { isFileRefused } from '@/shared/common-mobile/papers/sending/checkFile'
import type { FrState } from '../../../../store/frStore'
import { useT, type FrNavigation } from '../../../../typed'
import { paperState, withRefusals } from '../../pages/paper'
import { outcomeOf, useSendPapers } from '../../pages/useSendPapers'
import { usePostCareActionsV2Context } from '../context'
import { isNotMade, type CareRequest } from '../request'
import { afterSending } from '../steps'
import { useAnswers } from '../useAnswers'
import { followRows } from './followRows'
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
  const { sendTogether } = useSendPapers()
  const [problem, setProblem] = useState<string>()

  async function deliver(given: CareRequest) {
    if (!hub || !given.papers.length) return
    setProblem(undefined)
    dropToasts(about)
    const { title, emoji, key: selectedCareHubKey } = hub
    const { fileUploads } = store.getState()
    const waiting = given.papers.filter((paper) => paperState(paper, fileUploads) !== 'sent')
    update({ ...given, papers: withRefusals(given.papers), isSending: true })
    const { refusals, documentGroupId } = await sendTogether(
      waiting,
      { key: given.key, title, emoji },
      { selectedBeneficiaryId: person?.insuranceProfileId, selectedCareHubKey },
    ).catch(outcomeOf)
    const papers = withRefusals(given.papers, waiting, refusals)
    const sent = { ...given, papers, documentGroupId, isSending: false }
    update(sent)
    if (!navigation.isFocused()) {
      const latest = followRows(sent, store, () => dropToasts(about))
      tellElsewhere({ request: sent, latest, about, care: title, routeKey, t })
    }

    if (!documentGroupId && !isNotMade(sent)) {
      const refusal = refusals.find(isFileRefused)
      setProblem(refusal ? refusalText(refusal, t) : t('frShared:postCareActionsScreenV2.notSent'))
    } else if (isMounted.current) {
      const open = navigation.getState().routes
      const routes = afterSending(sent).map((name) => ({
        name,
        key: open.find((one) => one.name === name)?.key,
      }))
      navigation.reset({ routes })
    }
  }

  // Whoever seemed to be alone wasn't asked whom it is for, and the household may have been refreshed since.
  const lacksPerson = hasFamily && !person && !request.documentGroupId
  const send = async (given = request) =>
    lacksPerson
      ? navigation.navigate('SelectBeneficiaryUploadFlow', { isChange: true })
      : guard(() => deliver(given))

  return { send, problem, isSending: Boolean(request.isSending) }
}
