import { useCurrentOrLastCoverageInfoQuery } from '@/api-sdk/be/cover'
import { useDependentsQuery } from '@/api-sdk/be/family'
import { TabList } from '@/design-system'
import { JournalList } from '@/shared/common-mobile/journal/JournalList'
import { LoadingList } from '@/shared/common-mobile/screens/LoadingList'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useHoldBack } from '@/shared/common-mobile/screens/useHoldBack'
import { useRefresh } from '@/shared/common-mobile/screens/useRefresh'
import { MissingAccount } from '../../screens/MissingAccount'
import { useT } from '../../typed'
import {
  AddDependentNotification,
  useAddDependentInvitation,
} from '../family/notices/AddDependentNotification'
import { ClaimButtons } from './ClaimButtons'
import { HOME_TABS, type HomeTab } from './feature'
import { HealthSpecialistsBanner } from './HealthSpecialistsBanner'
import type { HomeList } from './homeList'
import { useCareJournal } from './journal/useCareJournal'
import { useDocumentsJournal } from './useDocumentsJournal'

const NO_ROWS: HomeList['rows'] = []

interface Props {
  tab: HomeTab
  onSelect(tab: HomeTab): void
}

export function HomeLists({ tab, onSelect }: Props) {
  const t = useT()
  const lists = { careJournal: useCareJournal(), documentsJournal: useDocumentsJournal() }
  const names = useDependentsQuery({ includeAllPolicies: true })
  const coverage = useCurrentOrLastCoverageInfoQuery()
  // The journal's sources hold the documents too.
  const refresh = useRefresh('home_tab', [...lists.careJournal.sources, names, coverage])

  const header = (
    <>
      <ClaimButtons />
      <HealthSpecialistsBanner />
      <TabList
        aria-label={t('app:homeScreen.title')}
        items={HOME_TABS.map((name) => ({ name, title: t(`app:homeScreen.tab.${name}`) }))}
        selectedIndex={HOME_TABS.indexOf(tab)}
        onPress={(_, { name }) => onSelect(name)}
        contentContainerStyle={{ paddingHorizontal: 4 }}
      />
    </>
  )
  const { rows: known, sources } = lists[tab]
  const invitation = useAddDependentInvitation()
  const isHeldBack = useHoldBack(
    invitation.isAwaited ||
      [...sources, coverage].some(({ isPending, isFetched }) => isPending && !isFetched),
  )
  const rows = isHeldBack ? NO_ROWS : known
  const notice = isHeldBack ? (
    <LoadingList label={t('app:homeScreen.loading')} />
  ) : (
    <>
      <AddDependentNotification {...invitation} />
      <MissingAccount />
      <Notice hasRows={rows.length > 0} sources={[...sources, names, coverage]} />
    </>
  )
  return <JournalList {...{ rows, header, notice }} {...refresh} />
}

/** One alert, however many requests have failed. The rows of the others show below it. */
function Notice({ hasRows, sources }: { hasRows: boolean; sources: HomeList['sources'] }) {
  const t = useT()
  const faulty = sources.filter(({ isError, isIncomplete }) => isError || isIncomplete)

  if (faulty.length) {
    return (
      <IncompleteNotice
        message={faulty.some(({ isError }) => isError) ? t('app:homeScreen.failed') : undefined}
        onRetry={() => Promise.all(faulty.map(({ refetch }) => refetch()))}
      />
    )
  }
  return (
    !hasRows &&
    sources.some(({ isPending }) => isPending) && <LoadingList label={t('app:homeScreen.loading')} />
  )
}
