import { useT, type FrScreen } from '../../../../typed'
import { useSendRequest } from '../sending/useSendRequest'
import { useAnswers } from '../useAnswers'
import { useTrackButton } from '../useTrackButton'
import { StepSheet } from './StepSheet'

export default function NothingMoreScreen({ navigation }: FrScreen<'NoMoreDocsToUpload'>) {
  const t = useT()
  const trackButton = useTrackButton()
  const { hub, person } = useAnswers()
  const { send, isSending, problem } = useSendRequest(navigation)
  return (
    <StepSheet
      emoji="👍"
      title={t('frShared:postCareActionsScreenV2.noMoreDocsToUpload.title')}
      message={t('frShared:postCareActionsScreenV2.noMoreDocsToUpload.text', {
        care: hub?.title,
        firstName: person?.firstName,
      })}
      isBusy={isSending}
      problem={problem}
      first={{
        label: t('frShared:postCareActionsScreenV2.noMoreDocsToUpload.buttons.validate'),
        onPress() {
          trackButton('no_more_docs_to_upload', { confirm: 'yes' })
          void send()
        },
      }}
      second={{
        label: t('frShared:postCareActionsScreenV2.noMoreDocsToUpload.buttons.goBack'),
        onPress() {
          trackButton('no_more_docs_to_upload', { confirm: 'no' })
          navigation.goBack()
        },
      }}
    />
  )
}
