import { useT, type FrScreen } from '../../../../typed'
import { getMissingDocsTitles } from '../documentRules'
import { useSendRequest } from '../sending/useSendRequest'
import { useAnswers } from '../useAnswers'
import { useTrackButton } from '../useTrackButton'
import { StepSheet } from './StepSheet'

// A name keeps its capitals: "décompte de la Sécurité sociale", "Social Security statement".
const inSentence = (title: string) =>
  /^\S+ \p{Lu}/u.test(title) ? title : title.charAt(0).toLowerCase() + title.slice(1)

export default function MissingDocumentsScreen({ navigation }: FrScreen<'MissingDocumentsWarning'>) {
  const t = useT()
  const trackButton = useTrackButton()
  const { hub, documents } = useAnswers()
  const { send, isSending, problem } = useSendRequest(navigation)
  const missing = hub ? getMissingDocsTitles(hub, documents, t).map(inSentence) : []
  return (
    <StepSheet
      emoji="🔍"
      title={t('frShared:postCareActionsScreenV2.missingDocumentWarning.title', {
        count: missing.length,
        missingDocs: missing.join(', '),
      })}
      message={t('frShared:postCareActionsScreenV2.missingDocumentWarning.text')}
      isBusy={isSending}
      problem={problem}
      first={{
        label: t('frShared:postCareActionsScreenV2.missingDocumentWarning.buttons.validate'),
        onPress() {
          trackButton('missing_document_warning', { confirm: 'yes' })
          void send()
        },
      }}
      second={{
        label: t('frShared:postCareActionsScreenV2.missingDocumentWarning.buttons.goBack'),
        onPress() {
          trackButton('missing_document_warning', { confirm: 'no' })
          navigation.goBack()
        },
      }}
    />
  )
}
