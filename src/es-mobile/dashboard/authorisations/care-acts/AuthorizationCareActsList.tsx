import type { CareAct } from '@/api-sdk/es/authorizations'
import { useContractInfoQuery } from '@/api-sdk/es/contract'
import { useUserDependentsQuery } from '@/api-sdk/es/family'
import { ListItem, Text } from '@/design-system'
import { useToday } from '@/foundation/today'
import { useMayLackSomebody } from '@/shared/common-mobile/family/useMayLackSomebody'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { isCoverToCome } from '../../../member/isCoverToCome'
import { ChatWithUs } from '../../../support/ChatWithUs'
import { useEsNavigation, useT } from '../../../typed'
import { useAuthorization } from '../useAuthorization'
import { SearchOutcome } from '../SearchOutcome'
import { afterCareAct } from '../steps'
import { getCareActLabel, getSpecialtyTitle } from './careActLabels'
import { useCareActSearch } from './useCareActSearch'

/** The care acts that fit a text. Where one leads depends on the family and the contract. */
export function AuthorizationCareActsList({ text }: { text: string }) {
  const t = useT()
  const navigation = useEsNavigation()
  const { trackEvent } = useTracking()
  const today = useToday()
  const { request: held, update } = useAuthorization()
  const { data: careActs, isError, refetch } = useCareActSearch(text)
  const family = useUserDependentsQuery()
  const contract = useContractInfoQuery()
  const { mayLackSomebody, isHeldBack } = useMayLackSomebody(family)
  if (!family.data || !contract.data || isHeldBack) return <PendingSection queries={[family, contract]} />

  const people = family.data
  const { coverageStartDate } = contract.data

  function choose(careAct: CareAct) {
    if (isCoverToCome(coverageStartDate, today))
      return navigation.navigate('AuthorizationCoverageNotStarted', { coverageStartDate })
    const item = {
      care_act_id: careAct.kivoId,
      care_act_name: careAct.service,
      care_act_specialty: careAct.specialty,
    }
    trackEvent({ name: 'search_result_clicked', properties: { item, name: 'authorization_care_act' } })
    const { request, next } = afterCareAct(held, careAct, people, mayLackSomebody)
    update(request)
    return navigation.navigate(next)
  }

  const rows = careActs?.map((careAct) => (
    <AuthorizationCareActItem key={careAct.kivoId} careAct={careAct} onPress={() => choose(careAct)} />
  ))
  return (
    <SearchOutcome rows={rows} hasFailed={!careActs && isError} onRetry={refetch}>
      {/* The index has Spanish names only, and what isn't found may need an authorisation all the same. */}
      <ChatWithUs text={t('app:authorization.careAct.noResult')} />
    </SearchOutcome>
  )
}

const AuthorizationCareActItem = ({ careAct, onPress }: { careAct: CareAct; onPress(): void }) => (
  <ListItem
    decorProps={careAct.emoji ? { type: 'emoji', visual: careAct.emoji } : undefined}
    subtitleView={
      <>
        <Text size="size14" color="grey700" numberOfLines={1}>
          {getSpecialtyTitle(careAct)}
        </Text>
        <Text weight="medium">{getCareActLabel(careAct)}</Text>
      </>
    }
    onPress={onPress}
  />
)
