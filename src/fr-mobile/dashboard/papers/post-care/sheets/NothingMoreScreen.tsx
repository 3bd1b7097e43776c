import { Text } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useT, type FrScreen } from '../../../../typed'
import { useSendRequest } from '../sending/useSendRequest'
import { useAnswers } from '../useAnswers'
import { useTrackButton } from '../useTrackButton'
import { StepSheet } from './StepSheet'

export default function NothingMoreScreen({ navigation }: FrScreen<'NoMoreDocsToUpload'>) {
  const t = useT()
  const trackButton = useTrackButton()
  const { hub, person, hasFamily, mayAddPeople } = useAnswers()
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
        label: t('frShared:postCareActionsScreenV2.category.other.add'),
        onPress() {
          trackButton('no_more_docs_to_upload', { confirm: 'no' })
          navigation.popTo('SummaryUploadDoc')
        },
      }}
    >
      {/* Whoever is alone on the contract hasn't been asked whom it is for, and may have a newborn. */}
      {mayAddPeople && !hasFamily && (
        <Text sx={{ marginTop: '$px8' }}>
          <InlineLink onPress={() => navigation.replace('SelectBeneficiaryUploadFlow')}>
            {t('frShared:postCareActionsScreenV2.noMoreDocsToUpload.other')}
          </InlineLink>
        </Text>
      )}
    </StepSheet>
  )
}
