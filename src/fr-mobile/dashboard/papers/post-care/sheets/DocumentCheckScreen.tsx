import { useT, type FrScreen } from '../../../../typed'
import { TemplatedText } from '../../../../policy/markup/TemplatedText'
import { useAnswers } from '../useAnswers'
import { StepSheet } from './StepSheet'

export default function DocumentCheckScreen({ navigation, route }: FrScreen<'DocumentCheck'>) {
  const t = useT()
  const { hub } = useAnswers()
  return (
    <StepSheet
      emoji="📄"
      title={t('frShared:postCareActionsScreenV2.documentCheck.title')}
      first={{
        label: t('frShared:postCareActionsScreenV2.documentCheck.buttons.validate'),
        onPress: () =>
          route.params?.isChange
            ? navigation.popTo('SummaryUploadDoc')
            : navigation.replace('NoMoreDocsToUpload'),
      }}
      second={{
        label: t('frShared:postCareActionsScreenV2.documentCheck.buttons.cancel'),
        onPress: () => navigation.replace('CancelRequest'),
      }}
    >
      <TemplatedText text={hub?.description ?? ''} size="size16" />
    </StepSheet>
  )
}
