import { Alert, Button, ParagraphNext, VStack } from '@/design-system'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { PagesBackButton } from '@/shared/common-mobile/papers/choosing/PagesBackButton'
import { KnownDocumentNotice } from '../../papers/pages/KnownDocumentNotice'
import { PaperCard } from '../../papers/pages/PaperCard'
import { KnownPapersError } from '../../papers/pages/useGroupRequest'
import { useEarlyRenewal } from './useEarlyRenewal'

const PRESCRIPTIONS = ['new', 'old'] as const

export default function SightHasChangedScreen({ navigation }: FrScreen<'SightHasChanged'>) {
  const t = useT()
  const leave = useOpen()('InsuranceTab', { subTab: 'documents' })
  const { papers, pagesOnlyHere, choosePages, send, isSending, isDone, failure } = useEarlyRenewal()

  return (
    <StepPage
      title={t('frShared:sightHasChanged.heading')}
      leftItem={<PagesBackButton count={isSending ? 0 : pagesOnlyHere} onBack={navigation.goBack} />}
      footer={
        isDone ? (
          <Button size="lg" onPress={leave}>
            {t('frShared:sightHasChanged.success.button')}
          </Button>
        ) : (
          <Button
            size="lg"
            disabled={!PRESCRIPTIONS.every((name) => papers[name])}
            progress={isSending}
            onPress={send}
          >
            {t('frShared:sightHasChanged.submit')}
          </Button>
        )
      }
    >
      <VStack gap="$px12">
        {isDone ? (
          <Alert
            isAnswer
            variant="positive"
            title={t('frShared:sightHasChanged.success.title')}
            description={t('frShared:sightHasChanged.success.description')}
          />
        ) : (
          <ParagraphNext>{t('frShared:sightHasChanged.paragraph')}</ParagraphNext>
        )}
        {failure instanceof KnownPapersError ? (
          <KnownDocumentNotice failure={failure} />
        ) : (
          <SendFailure failure={failure}>{t('frShared:sightHasChanged.error')}</SendFailure>
        )}
        {PRESCRIPTIONS.map((name) => (
          <PaperCard
            key={name}
            title={t(`frShared:sightHasChanged.prescription.${name}.title`)}
            subtitle={t(`frShared:sightHasChanged.prescription.${name}.subtitle`)}
            paper={papers[name]}
            isSending={isSending || isDone}
            onPages={(pages) => choosePages(name, pages)}
            onRemove={() => choosePages(name)}
          />
        ))}
      </VStack>
    </StepPage>
  )
}
