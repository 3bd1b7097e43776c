import { useState } from 'react'
import { showToast } from '@/design-system'
import { getScreenHistory } from '@/shared/common-mobile/navigation/screenHistory'
import { useT, type FrScreen } from '../../../typed'
import { usePostCareActionsV2Context } from '../context'
import { useWithdrawGroup } from '../sending/useWithdrawGroup'
import { useTrackButton } from '../useTrackButton'
import { StepSheet } from './StepSheet'

export default function CancelRequestScreen({ navigation }: FrScreen<'CancelRequest'>) {
  const t = useT()
  const trackButton = useTrackButton()
  const { request, resetState } = usePostCareActionsV2Context()
  const withdrawGroup = useWithdrawGroup()
  const [isBusy, setIsBusy] = useState(false)

  async function cancel() {
    const history = getScreenHistory()
    trackButton('cancel_dow_upload_flow', { content: history.length > 2 ? history[1]!.name : 'unknown' })
    setIsBusy(true)
    try {
      if (request.documentGroupId) await withdrawGroup(request.documentGroupId)
      resetState()
      navigation.reset({ routes: [{ name: 'PostCareActionsV2Home', params: { isRestart: true } }] })
    } catch {
      showToast({ variant: 'negative', message: t('frShared:postCareActionsScreenV2.cancelRequest.failed') })
      setIsBusy(false)
    }
  }

  return (
    <StepSheet
      title={t('frShared:postCareActionsScreenV2.cancelRequest.title')}
      message={t('frShared:postCareActionsScreenV2.cancelRequest.text')}
      isBusy={isBusy}
      first={{
        label: t('frShared:postCareActionsScreenV2.cancelRequest.buttons.validate'),
        variant: 'danger',
        onPress: cancel,
      }}
      second={{
        label: t('frShared:postCareActionsScreenV2.cancelRequest.buttons.goBack'),
        onPress: () => navigation.goBack(),
      }}
    />
  )
}
