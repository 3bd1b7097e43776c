import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import type { FrScreen } from '../../../typed'
import { useStoredPlan, useStoredPlanQueries } from '../screening/survey/useStoredPlan'
import { Redirection } from './redirections'

/** Stands above what the member is doing until it is known where a link leads, so that they can go back to it. */
export default function HealthRedirectionScreen({ route }: FrScreen<'HealthRedirection'>) {
  const close = useCloseScreen()
  const leadsToPlan = route.params.redirectTo === 'lifestyleScreeningActionPlan'
  return (
    <>
      {leadsToPlan ? <AwaitedPlan /> : <LoadingScreenContainer />}
      <Redirection {...route.params} onRedirected={close} />
    </>
  )
}

/** Says so when the member has no plan, or when it can't be fetched. */
function AwaitedPlan() {
  const hasPlan = Boolean(useStoredPlan())
  const queries = useStoredPlanQueries()
  // While the plan slides over this page, nothing here may say that there is none.
  return hasPlan ? <LoadingScreenContainer /> : <PendingPage queries={queries} mayBeGone />
}
