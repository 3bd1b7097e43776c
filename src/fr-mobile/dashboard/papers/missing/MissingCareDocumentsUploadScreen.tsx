import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useCareEventPublicQuery } from '@/api-sdk/fr/insurance/careEvents'
import { useTeletransmissionStatusQuery } from '@/api-sdk/fr/insurance/teletransmission'
import { Button, ListDivider, ParagraphNext } from '@/design-system'
import { PagesBackButton } from '@/shared/common-mobile/papers/choosing/PagesBackButton'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useSendGuard } from '@/foundation/useSendGuard'
import { useT, type FrScreen } from '../../../typed'
import { PaperCard } from '../pages/PaperCard'
import { getCareTitle } from '../../../policy/careLabels'
import { canBeSent, getMissingInfoItems, PROOF_OF_PAYMENT } from '../../../policy/claim/missingInfo'
import { useMissingCareDocumentsUploadContent, type MissingDocumentsContent } from './missingDocumentsContent'
import { HelpArticleRows } from '../../help/HelpArticleRows'
import { papersFor, withProofOfPayment } from './missingItems'
import { useMissingPapers } from './useMissingPapers'

/** One card for the invoice with the prescription, since a statement may come in their place. */
const SEVERAL_PAPERS = 'invoice_and_prescription_or_decompte'

export default function MissingCareDocumentsUploadScreen({
  navigation,
  route,
}: FrScreen<'MissingCareDocumentsUpload'>) {
  const t = useT()
  const { trackEvent } = useTracking()
  const living = useCareEventPublicQuery(route.params.careEvent.id).data
  // The first paper that arrives changes the claim, which must not change the cards under the member's finger.
  const [careEvent] = useState(living ?? route.params.careEvent)
  const links = useTeletransmissionStatusQuery({ userId: useCurrentUserId() })
  const link = links.data?.[careEvent.insuranceProfileId]
  const { papers, pagesOnlyHere, stateOf, choosePages, send } = useMissingPapers(careEvent.id)
  const { guard, isSending: isPressed } = useSendGuard()
  // What has come from another phone isn't asked for any more. What was chosen here keeps its card.
  const stillMissing = living && getMissingInfoItems(living)
  const askedBefore = route.params.missingDocuments.filter(
    (code) => !stillMissing || stillMissing.includes(code) || papers[code],
  )
  // Once we have read all of that, we may need another paper.
  const missingDocuments = askedBefore.length ? askedBefore : (stillMissing ?? [])
  const tailored = useMissingCareDocumentsUploadContent(missingDocuments, careEvent, link)

  const asked = withProofOfPayment(missingDocuments, careEvent)
  const { paragraph1, paragraph2, requiredDocuments }: Omit<MissingDocumentsContent, 'helpArticlesSlugs'> =
    tailored.requiredDocuments.length && !asked.includes(PROOF_OF_PAYMENT)
      ? tailored
      : {
          paragraph1: t('frShared:missingCareDocumentsUpload.other.paragraph.first'),
          paragraph2: t('frShared:missingCareDocumentsUpload.other.paragraph.second'),
          requiredDocuments: papersFor(asked, t),
        }
  const loaded = requiredDocuments.map(({ type }) => type).filter((type) => papers[type])
  // It may have begun on an earlier visit.
  const isSending = isPressed || Object.values(papers).some((paper) => paper && stateOf(paper) === 'sending')
  // Nothing tells us whether the proof of payment has come before, so the other papers don't wait for it.
  const areAllRequiredDocsLoaded =
    loaded.length > 0 &&
    requiredDocuments.every(({ type }) => loaded.includes(type) || type === PROOF_OF_PAYMENT)

  // They may have come from another phone. The claim's own page then tells how it stands.
  const isSettled =
    stillMissing !== undefined && !stillMissing.some(canBeSent) && !loaded.length && !isSending
  const mustLeave = useIsFocused() && isSettled && getMissingInfoItems(careEvent).some(canBeSent)
  const careEventId = careEvent.id
  useEffect(() => {
    if (mustLeave) navigation.popTo('CareEventDetail', { careEventId }, { merge: true })
  }, [mustLeave, navigation, careEventId])

  async function handleSubmit() {
    const content = [...missingDocuments].sort().join()
    trackEvent({ name: 'button_clicked', properties: { name: 'missing_document_upload', content } })
    if (!(await send(loaded))) return
    navigation.popTo('CareEventDetail', { careEventId }, { merge: true })
  }

  // Only the words about a statement depend on the teletransmission. Once it has failed, they do without.
  if (links.isLoading && !links.isFetched && missingDocuments.includes('secu_decompte'))
    return <LoadingScreenContainer />
  return (
    <StepPage
      title={t('frShared:missingCareDocumentsUpload.title', { count: requiredDocuments.length })}
      subtitle={t('frShared:missingCareDocumentsUpload.subtitle', {
        care: getCareTitle(careEvent.label, t),
        careDate: careEvent.careDate,
      })}
      leftItem={<PagesBackButton count={isSending ? 0 : pagesOnlyHere} onBack={navigation.goBack} />}
      footer={
        <Button
          size="lg"
          disabled={!areAllRequiredDocsLoaded}
          progress={isSending}
          onPress={() => guard(handleSubmit)}
        >
          {t('frShared:missingCareDocumentsUpload.submit')}
        </Button>
      }
    >
      <ParagraphNext>{paragraph1}</ParagraphNext>
      <ParagraphNext>{paragraph2}</ParagraphNext>
      <ListDivider title={t('frShared:missingCareDocumentsUpload.documents')} />
      {requiredDocuments.map(({ type, title: name, subtitle }) => (
        <PaperCard
          key={type}
          title={name}
          subtitle={
            subtitle ??
            t(`frShared:missingCareDocumentsUpload.paper.${type === SEVERAL_PAPERS ? 'several' : 'empty'}`)
          }
          paper={papers[type]}
          isSending={isPressed}
          onPages={(pages) => choosePages(type, pages)}
          onRemove={() => choosePages(type)}
        />
      ))}
      <HelpArticleRows slugs={tailored.helpArticlesSlugs} />
    </StepPage>
  )
}
