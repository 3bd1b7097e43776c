import { useState } from 'react'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { getScreenHistory } from '@/shared/common-mobile/navigation/screenHistory'
import { useSendGuard } from '@/foundation/useSendGuard'
import { useT, type FrScreen } from '../../../../typed'
import { withRefusals } from '../../pages/paper'
import { useForgetTries } from '../../pages/useChosenPapers'
import { usePostCareActionsV2Context } from '../context'
import { useGroup } from '../sending/useGroup'
import { useTrackButton } from '../useTrackButton'
import { StepSheet } from './StepSheet'

export default function CancelRequestScreen({ navigation }: FrScreen<'CancelRequest'>) {
  const t = useT()
  const trackButton = useTrackButton()
  const { request, update, resetState } = usePostCareActionsV2Context()
  const { withdraw } = useGroup()
  const forgetTries = useForgetTries()
  const { guard, isSending } = useSendGuard()
  const [problem, setProblem] = useState<string>()

  function tell(words: string, failure?: unknown) {
    if (navigation.isFocused()) setProblem(words)
    else tellFailure(failure, words)
  }

  async function cancel() {
    const history = getScreenHistory()
    trackButton('cancel_dow_upload_flow', { content: history.length > 2 ? history[1]!.name : 'unknown' })
    setProblem(undefined)
    try {
      if (request.documentGroupId && !(await withdraw(request.documentGroupId)))
        return tell(t('app:documentDeleteConfirmationModal.cannotDelete.header.other'))
      forgetTries(request.papers)
      resetState()
      navigation.reset({ routes: [{ name: 'PostCareActionsV2Home', params: { isRestart: true } }] })
    } catch (error) {
      tell(t('frShared:postCareActionsScreenV2.cancelRequest.failed'), error)
      // Some may be gone already: sending after all must send them again.
      forgetTries(request.papers)
      update(({ papers }) => ({ papers: withRefusals(papers) }))
    }
  }

  return (
    <StepSheet
      title={t('frShared:postCareActionsScreenV2.cancelRequest.title')}
      message={t('frShared:postCareActionsScreenV2.cancelRequest.text')}
      isBusy={isSending}
      problem={problem}
      first={{
        label: t('frShared:postCareActionsScreenV2.cancelRequest.buttons.validate'),
        variant: 'danger',
        onPress: () => guard(cancel),
      }}
      second={{
        label: t('frShared:postCareActionsScreenV2.cancelRequest.buttons.goBack'),
        onPress: () => navigation.goBack(),
      }}
    />
  )
}
