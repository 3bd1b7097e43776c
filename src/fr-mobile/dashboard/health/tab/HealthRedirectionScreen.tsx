import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useLatest } from '@/foundation/hooks'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import type { FrScreen } from '../../../typed'
import { useStoredPlan, useStoredPlanQueries } from '../screening/survey/useStoredPlan'
import { useNavigateToLifestyleScreeningActionPlan } from '../screening/useOpenStoredPlan'
import { Redirection } from './redirections'

/** Stands above what the member is doing until it is known where a link leads, so that they can go back to it. */
export default function HealthRedirectionScreen({ route }: FrScreen<'HealthRedirection'>) {
  const close = useCloseScreen()
  // Another notification may have opened above this page at once. It then leads on when the member is back.
  const isInFront = useIsFocused()
  if (route.params.redirectTo === 'lifestyleScreeningActionPlan') return <AwaitedPlan onOpened={close} />
  return (
    <>
      <LoadingScreenContainer />
      {isInFront && <Redirection {...route.params} onRedirected={close} />}
    </>
  )
}

/** Says so when the member has no plan, or when it can't be fetched. By then they may have gone on to another page. */
function AwaitedPlan({ onOpened }: { onOpened(): void }) {
  const isInFront = useIsFocused()
  const openPlan = useNavigateToLifestyleScreeningActionPlan()
  const latest = useLatest(onOpened)
  useEffect(() => {
    if (isInFront && openPlan()) latest.current()
  }, [isInFront, openPlan, latest])

  const hasPlan = Boolean(useStoredPlan())
  const queries = useStoredPlanQueries()
  // While the plan slides over this page, nothing here may say that there is none.
  return hasPlan ? <LoadingScreenContainer /> : <PendingPage queries={queries} mayBeGone />
}
