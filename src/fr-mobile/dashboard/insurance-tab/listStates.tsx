import { Alert, Announcement, Box, Button, EmptyPlaceholder, TextButton } from '@/design-system'
import { RetryButton } from '@/shared/common-mobile/screens/RetryButton'
import { useHasNoPrevoyance } from '../../policy/useHasNoPrevoyance'
import { useHasCoverEnded, useIsCoveredToday } from '../../policy/useMyCoverPeriod'
import { useT, type Open } from '../../typed'
import type { InsuranceTabSubTab } from './segment'

const belowTabs = { marginTop: 36, marginHorizontal: -16 }

const emptyLooks = {
  careEvents: { visual: 'Piggy', texts: 'careEvents' },
  documents: { visual: 'Document', texts: 'documents' },
  wireTransfers: { visual: 'Email', texts: 'transfers' },
  prevoyance: { visual: 'DocumentHeart', texts: 'prevoyance' },
} as const

/** No care can be missing before the cover begins, and no sick leave is followed without a contract for it. */
function useEmptyCase(name: InsuranceTabSubTab) {
  const isCovered = useIsCoveredToday()
  const hasEnded = useHasCoverEnded()
  const hasNoPrevoyance = useHasNoPrevoyance()
  if (name === 'careEvents' && !isCovered && !hasEnded) return 'careEvents.toCome'
  return name === 'prevoyance' && hasNoPrevoyance ? 'prevoyance.none' : undefined
}

export function EmptyList({ name, open }: { name: InsuranceTabSubTab; open: Open }) {
  const t = useT()
  const { visual, texts } = emptyLooks[name]
  const subtitle = useEmptyCase(name) ?? (`${texts}.subtitle` as const)
  const send = open('PostCareActionsV2', undefined, { button: 'documents_empty_state_cta' })
  const explain = open('PrevoyanceCoverageHelpCenter', undefined, {
    link: 'show_prevoyance_coverage_help_center',
  })
  return (
    <EmptyPlaceholder
      icon={{ visual, variant: 'blue-to-pink' }}
      title={t(`app:insuranceTabScreen.placeholder.${texts}.title`)}
      subtitle={t(`app:insuranceTabScreen.placeholder.${subtitle}`)}
      style={belowTabs}
    >
      {name === 'documents' && send && (
        <TextButton onPress={send}>{t('app:insuranceTabScreen.placeholder.documents.cta')}</TextButton>
      )}
      {name === 'prevoyance' && explain && (
        <Button variant="secondary" size="sm" onPress={explain}>
          {t('app:insuranceTabScreen.placeholder.prevoyance.cta')}
        </Button>
      )}
    </EmptyPlaceholder>
  )
}

interface Retry {
  onRetry(): Promise<unknown>
}

interface FailedProps extends Retry {
  name: InsuranceTabSubTab
  /** The server did answer, so the connection isn't blamed. */
  isUnreadable?: boolean
}

export function FailedList({ name, isUnreadable, onRetry }: FailedProps) {
  const t = useT()
  return (
    <Box role="alert">
      <Announcement>{t(`app:insuranceTabScreen.error.${name}`)}</Announcement>
      <EmptyPlaceholder
        icon={{ visual: 'TriangularExclamationMark', variant: 'orange-to-pink' }}
        title={t(`app:insuranceTabScreen.error.${name}`)}
        subtitle={t(isUnreadable ? 'commonMobile:unreadableAnswer' : 'app:insuranceTabScreen.error.message')}
        style={belowTabs}
      >
        <RetryButton size="sm" onRetry={onRetry} />
      </EmptyPlaceholder>
    </Box>
  )
}

export function OutdatedList({ onRetry }: Retry) {
  const t = useT()
  return (
    <Alert
      isAnswer
      variant="warning"
      highContrast
      description={t('app:insuranceTabScreen.error.outdated')}
      sx={{ marginTop: '$px12' }}
    >
      <RetryButton size="sm" onRetry={onRetry} />
    </Alert>
  )
}
