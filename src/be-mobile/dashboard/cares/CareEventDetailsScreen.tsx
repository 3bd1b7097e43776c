import { useCareEventDetailsQuery } from '@/api-sdk/be/careEvents'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useRefresh } from '@/shared/common-mobile/screens/useRefresh'
import { careCaseEmoji, careTitle } from '../../formats/careLabels'
import { BeErrorScreen } from '../../screens/BeErrorScreen'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type BeScreen } from '../../typed'
import { CareEventDetailsSection } from './CareEventDetailsSection'

export default function CareEventDetailsScreen({ route }: BeScreen<'CareEventDetails'>) {
  const { careEventKey } = route.params
  const t = useT()
  const details = useCareEventDetailsQuery(careEventKey)
  const refresh = useRefresh('care_event_details', [details])
  const { data: care, error, isIncomplete, refetch } = details
  const title = careTitle(care?.careType, t)

  if (!care && error)
    return <BeErrorScreen title={title} error={error} onPress={refetch} showLogoutButton={false} />
  if (!care) return <LoadingScreenContainer title={title} />
  return (
    <ScreenContainer title={title} titleEmoji={careCaseEmoji(care.careType)} scrollViewProps={refresh}>
      {(error || isIncomplete) && (
        <IncompleteNotice message={t('app:careCaseJournal.details.outdated')} onRetry={refetch} />
      )}
      <CareEventDetailsSection careEventDetails={care} careEventKey={careEventKey} />
    </ScreenContainer>
  )
}
