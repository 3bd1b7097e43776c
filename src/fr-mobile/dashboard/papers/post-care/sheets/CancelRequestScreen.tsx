import { useState } from 'react'
import { getScreenHistory } from '@/shared/common-mobile/navigation/screenHistory'
import { useT, type FrScreen } from '../../../../typed'
import { usePostCareActionsV2Context } from '../context'
import { withNothingSent } from '../sending/outcome'
import { useDropUploads } from '../sending/useDropUploads'
import { useGroup } from '../sending/useGroup'
import { useTrackButton } from '../useTrackButton'
import { StepSheet } from './StepSheet'

export default function CancelRequestScreen({ navigation }: FrScreen<'CancelRequest'>) {
  const t = useT()
  const trackButton = useTrackButton()
  const { request, update, resetState } = usePostCareActionsV2Context()
  const { withdraw } = useGroup()
  const dropUploads = useDropUploads()
  const [isBusy, setIsBusy] = useState(false)
  const [problem, setProblem] = useState<string>()

  async function cancel() {
    const history = getScreenHistory()
    trackButton('cancel_dow_upload_flow', { content: history.length > 2 ? history[1]!.name : 'unknown' })
    setIsBusy(true)
    setProblem(undefined)
    try {
      if (request.documentGroupId) await withdraw(request.documentGroupId)
      dropUploads(Object.keys(request.uploadIds))
      resetState()
      navigation.reset({ routes: [{ name: 'PostCareActionsV2Home', params: { isRestart: true } }] })
    } catch {
      setProblem(t('frShared:postCareActionsScreenV2.cancelRequest.failed'))
      // Some may be gone already: sending after all must send them again.
      update(withNothingSent)
      setIsBusy(false)
    }
  }

  return (
    <StepSheet
      title={t('frShared:postCareActionsScreenV2.cancelRequest.title')}
      message={t('frShared:postCareActionsScreenV2.cancelRequest.text')}
      isBusy={isBusy}
      problem={problem}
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
