import type { DocumentCategory } from '@/api-sdk/fr/insurance/documentRecognition'
import { Alert, Button, ListDivider, Screen, Text } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { PagesBackButton } from '@/shared/common-mobile/papers/choosing/PagesBackButton'
import { useT, type FrScreen } from '../../../../typed'
import { usePagesOnlyHere } from '../../pages/useChosenPapers'
import { useIsUnneededDocument } from '../../sent/unneededDocuments'
import { usePostCareActionsV2Context } from '../context'
import { DocumentCard } from '../DocumentCard'
import { isOtherCareType, mapDocumentCategoryToTitle } from '../documentRules'
import { personRow } from '../personRow'
import { toPage, withChangedPages, withDocument, withoutDocument, type RequestPaper } from '../request'
import { useSendRequest } from '../sending/useSendRequest'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { afterSummary } from '../steps'
import { useAnswers } from '../useAnswers'
import { AddDocumentTiles } from './AddDocumentTiles'
import { AnswerTile } from './AnswerTile'

export default function SummaryScreen({ navigation }: FrScreen<'SummaryUploadDoc'>) {
  const t = useT()
  const { request, update, leave } = usePostCareActionsV2Context()
  const { hub, person, hasFamily, mayAddPeople, documents } = useAnswers()
  const { send, isSending, problem } = useSendRequest(navigation)
  const isUnneededDocument = useIsUnneededDocument(request.selectedCategory, hub?.key)

  // The server has the care and the person from the first attempt on. The uploads go on without this screen.
  const isSettled = isSending || Boolean(request.documentGroupId)
  // The steps before it keep the papers. Whoever leaves the request loses what it hasn't sent.
  const pagesOnlyHere = usePagesOnlyHere(request.papers)
  if (!hub) return null

  const change = (name: 'UploadDocumentSelectCareType' | 'SelectBeneficiaryUploadFlow') =>
    isSettled ? undefined : () => navigation.push(name, { isChange: true })

  const add = (category: DocumentCategory) =>
    navigation.navigate('UploadDocument', {
      callbacks: keepCallbacks({
        handleUpload(file) {
          update((now) =>
            withDocument(now, [toPage(file)], category, mapDocumentCategoryToTitle(category, t)),
          )
          navigation.navigate('SummaryUploadDoc')
        },
      }),
    })

  const remove = ({ slot }: RequestPaper) => update((now) => withoutDocument(now, slot))
  const changePages = ({ slot }: RequestPaper, pages: LocalFile[]) =>
    update((now) => withChangedPages(now, slot, pages.map(toPage)))

  const next = afterSummary(request, documents, hub, isUnneededDocument)
  function triggerUpload() {
    if (next === 'send') void send()
    else if (next) navigation.navigate(next)
  }

  const state = isSending ? 'sending' : 'check'
  return (
    <StepPage
      title={t(`frShared:postCareActionsScreenV2.summaryUploadDoc.${state}.title`)}
      subtitle={t(`frShared:postCareActionsScreenV2.summaryUploadDoc.${state}.subtitle`)}
      leftItem={
        <PagesBackButton
          isOwnWay
          count={isSettled && !isSending ? pagesOnlyHere : 0}
          onBack={isSettled ? leave : navigation.goBack}
        />
      }
      rightItem={
        isSettled &&
        !isSending && (
          <Screen.NavButton
            text={t('frShared:postCareActionsScreenV2.summaryUploadDoc.cancel')}
            onPress={() => navigation.navigate('CancelRequest')}
          />
        )
      }
      footer={
        <>
          {problem ? <Alert variant="negative">{problem}</Alert> : null}
          {isSending && (
            <Text role="status" size="size14" color="grey700" sx={{ textAlign: 'center' }}>
              {t('frShared:postCareActionsScreenV2.summaryUploadDoc.sending.note')}
            </Text>
          )}
          <Button size="lg" disabled={!next} progress={isSending} onPress={triggerUpload}>
            {t('frShared:postCareActionsScreenV2.summaryUploadDoc.button.upload')}
          </Button>
        </>
      }
    >
      <AnswerTile
        title={hub.title}
        subtitle={isOtherCareType(hub) ? undefined : hub.careTypes.map(({ title }) => title).join(', ')}
        decorProps={{ type: 'emoji', visual: hub.emoji }}
        onChange={change('UploadDocumentSelectCareType')}
      />
      {person && (
        <AnswerTile
          {...personRow(person, t)}
          onChange={hasFamily || mayAddPeople ? change('SelectBeneficiaryUploadFlow') : undefined}
        />
      )}
      <ListDivider title={t('frShared:postCareActionsScreenV2.summaryUploadDoc.documents')} />
      {documents.map((document) => (
        <DocumentCard
          key={document.slot}
          document={document}
          onPages={(pages) => changePages(document, pages)}
          onRemove={() => remove(document)}
        />
      ))}
      {!isSending && <AddDocumentTiles hub={hub} documents={documents} onAdd={add} />}
    </StepPage>
  )
}
