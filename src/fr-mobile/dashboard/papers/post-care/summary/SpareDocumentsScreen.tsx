import { Alert, Button, ListDivider, Screen } from '@/design-system'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { useT, type FrScreen } from '../../../../typed'
import { usePostCareActionsV2Context } from '../context'
import { DocumentCard } from '../DocumentCard'
import { getUsefulAndSpareDocs } from '../documentRules'
import { withoutDocument, type RequestPaper } from '../request'
import { useSendRequest } from '../sending/useSendRequest'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useAnswers } from '../useAnswers'

const cards = (documents: readonly RequestPaper[]) =>
  documents.map((document) => <DocumentCard key={document.slot} document={document} />)

export default function SpareDocumentsScreen({ navigation }: FrScreen<'SpareDocumentsWarning'>) {
  const t = useT()
  const { request, leave } = usePostCareActionsV2Context()
  const { hub, documents } = useAnswers()
  const { send, isSending, problem } = useSendRequest(navigation)
  const goBack = () => (isSending ? leave() : navigation.goBack())
  usePreventNavigatingBack({ customAndroidHandler: goBack })
  if (!hub) return null

  const [usefulDocs, spareDocs] = getUsefulAndSpareDocs(hub, documents)
  function sendUseful() {
    const unwanted = spareDocs.filter(({ state }) => state !== 'sent')
    void send(unwanted.reduce((rest, { slot }) => withoutDocument(rest, slot), request))
  }

  return (
    <StepPage
      title={t('frShared:postCareActionsScreenV2.spareDocumentsWarning.title')}
      subtitle={t('frShared:postCareActionsScreenV2.spareDocumentsWarning.subtitle')}
      leftItem={<Screen.BackButton onPress={goBack} />}
      footer={
        <>
          {problem ? <Alert variant="negative">{problem}</Alert> : null}
          <Button size="lg" progress={isSending} onPress={sendUseful}>
            {t('frShared:postCareActionsScreenV2.spareDocumentsWarning.buttons.useful')}
          </Button>
          <Button size="lg" variant="secondary" disabled={isSending} onPress={() => send()}>
            {t('frShared:postCareActionsScreenV2.spareDocumentsWarning.buttons.all')}
          </Button>
        </>
      }
    >
      <ListDivider title={t('frShared:postCareActionsScreenV2.spareDocumentsWarning.useful')} />
      {cards(usefulDocs)}
      {spareDocs.length > 0 && (
        <ListDivider title={t('frShared:postCareActionsScreenV2.spareDocumentsWarning.spare')} />
      )}
      {cards(spareDocs)}
    </StepPage>
  )
}
