import { useState } from 'react'
import { InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import { Button, DocumentUpload, ListItem, Screen, showToast, VStack } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { useLatest } from '@/foundation/hooks'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { PagesBackButton } from '@/shared/common-mobile/papers/choosing/PagesBackButton'
import { refusalText } from '@/shared/common-mobile/papers/choosing/refusalText'
import { isFileRefused } from '@/shared/common-mobile/papers/sending/checkFile'
import { usePolicyBanner } from '../../../policy/usePolicyBanner'
import { useT, type FrScreen } from '../../../typed'
import { PaperCard } from '../../papers/pages/PaperCard'
import { usePagesOnlyHere } from '../../papers/pages/useChosenPapers'
import { DocumentValidation } from './DocumentValidation'
import { useSendQuote, type Outcome } from './useSendQuote'

export default function QuoteDocumentsScreen({ navigation }: FrScreen<'QuoteDocuments'>) {
  const t = useT()
  const banner = usePolicyBanner()
  const { papers, isSending, failure, send, add, remove, changePages } = useSendQuote()
  const [fresh, setFresh] = useState<LocalFile>()
  /** The failure that the member has answered by changing the pages. */
  const [answered, setAnswered] = useState<unknown>()
  const pagesOnlyHere = usePagesOnlyHere(papers)
  const isAdding = useLatest(Boolean(fresh))
  useIsUnfinished(Boolean(fresh) || pagesOnlyHere > 0 || (papers.length > 0 && !isSending))

  const pick = (documentCounts: number) =>
    navigation.navigate('UploadDocument', {
      documentType: InsuranceDocumentTypes.Quote,
      documentCounts,
      callbacks: keepCallbacks({
        handleUpload(file) {
          setFresh(file)
          navigation.navigate('QuoteDocuments')
        },
      }),
    })

  function tell(outcome: Outcome, hasMore: boolean) {
    // A sheet would cover what the member has gone on to, or close the screen on pages that aren't sent yet.
    const isWaiting = navigation.isFocused() && !hasMore && !isAdding.current
    if (outcome.is === 'sent' && outcome.leftOut.length) {
      // A count above one gives the page's number in place of "Your quote".
      const names = outcome.leftOut.map(
        ({ fileName, page }) => fileName ?? t('app:quoteDocumentsScreen.page', { count: 2, page }),
      )
      const message = t('app:quoteDocumentsScreen.sentWithout', { names: names.join(', ') })
      showToast({ variant: 'informative', message, duration: null })
    } else if (!isWaiting)
      showToast({ variant: 'positive', message: t(`app:quoteDocumentsScreen.${outcome.is}`) })
    else if (outcome.is === 'sent') navigation.navigate('LightSuccessfulDocUpload')
    else if (outcome.isHeldQuote)
      navigation.navigate('DuplicatedQuoteModal', { quoteDocumentId: outcome.documentId })
    else
      navigation.navigate('UploadedDuplicate', {
        originalDocumentId: outcome.documentId,
        documentType: InsuranceDocumentTypes.Quote,
      })
  }

  if (fresh) {
    return (
      <DocumentValidation
        documentToValidate={fresh}
        onDocumentValidated={(page) => {
          add(page)
          setFresh(undefined)
        }}
        handleDocumentSelection={() => pick(papers.length + 1)}
        onDiscard={() => setFresh(undefined)}
      />
    )
  }

  const title = t('app:quoteDocumentsScreen.title')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={title}
        banner={banner}
        leftItem={<PagesBackButton count={isSending ? 0 : pagesOnlyHere} onBack={navigation.goBack} />}
      />
      <Screen.ScrollView>
        <Screen.Title title={title} subtitle={t('app:quoteDocumentsScreen.subtitle')} />
        <VStack gap="$px8" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          <SendFailure failure={failure !== answered && failure}>
            {isFileRefused(failure) ? refusalText(failure, t) : t('app:quoteDocumentsScreen.failed')}
          </SendFailure>
          {papers.map((paper, index) => {
            const change = (apply: () => void) => {
              apply()
              setAnswered(failure)
            }
            return (
              <PaperCard
                key={paper.slot}
                title={t('app:quoteDocumentsScreen.page', { count: papers.length, page: index + 1 })}
                paper={paper}
                isSending={isSending}
                // Pages that were joined for a try can change one by one. Otherwise each has a card of its own.
                onPages={
                  paper.pages.length > 1 ? (pages) => change(() => changePages(paper, pages)) : undefined
                }
                onRemove={() => change(() => remove(paper))}
              />
            )
          })}
          <DocumentUpload
            title={t('app:quoteDocumentsScreen.add.title')}
            subtitle={t('app:quoteDocumentsScreen.add.subtitle')}
            onPress={() => pick(papers.length)}
          />
          <ListItem
            title={t('app:quoteDocumentsScreen.requiredFormat')}
            decorProps={{ type: 'icon', visual: 'RoundedInfo', size: 'size24' }}
            onPress={() => navigation.navigate('QuoteRequiredFormat')}
          />
        </VStack>
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        <Button
          size="lg"
          disabled={!papers.length && !isSending}
          progress={isSending}
          onPress={() => send(tell)}
        >
          {t('app:quoteDocumentsScreen.send')}
        </Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
