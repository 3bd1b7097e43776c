import { useState } from 'react'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import type { FrScreen } from '../../../../typed'
import { useScreening } from '../context'
import { useStoredPlan, useStoredPlanQueries } from '../survey/useStoredPlan'
import { ActionPlan } from './ActionPlan'

/** What to do now: after the survey, or after the answers of another time. */
export default function ActionPlanScreen({ route }: FrScreen<'LifestyleScreeningActionPlan'>) {
  return route.params?.isReopened ? <StoredPlan /> : <NewPlan />
}

function NewPlan() {
  const { results, selectedProfessional, selectProfessional } = useScreening()
  // It stays as it is while the next step slides over it, also when the member has put the professional off.
  const [plan] = useState(results && { ...results, selectedProfessional })
  if (!plan) return <PendingPage queries={[]} mayBeGone />
  return <ActionPlan {...plan} onPostpone={() => selectProfessional(undefined)} />
}

function StoredPlan() {
  const plan = useStoredPlan()
  const queries = useStoredPlanQueries()
  return plan ? (
    <ActionPlan {...plan} recommendedPrograms={[]} />
  ) : (
    <PendingPage queries={queries} mayBeGone />
  )
}
