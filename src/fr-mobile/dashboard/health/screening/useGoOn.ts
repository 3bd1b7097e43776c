import { useRoute } from '@react-navigation/native'
import { useNotificationPermission } from '@/shared/common-mobile/notifications/useNotificationPermission'
import { useFrNavigation } from '../../../typed'
import { useScreening } from './context'
import { stepAfter, type Step } from './steps'
import { useIsPreventionAssessmentRevamp2024 } from './survey/memberFacts'
import { useLeaveScreening } from './useLeaveScreening'

/** Going back leads past them: the computation has ended, and the question of the sheet is answered. */
const PASSED_ONCE: string[] = [
  'LifestyleScreeningScoreComputation',
  'LifestyleScreeningHealthProfessionalDismissModal',
]

/** Gives `goOn`, which leads from the step that calls it to the next one. Store the step's answer before. */
export function useGoOn() {
  const { name, params } = useRoute()
  const navigation = useFrNavigation()
  const leave = useLeaveScreening()
  const { survey, latest } = useScreening()
  const isRevamp2024 = useIsPreventionAssessmentRevamp2024()
  const { canRequestNotificationPermission: canAskForNotifications } = useNotificationPermission()

  return () => {
    const facts = { survey, isRevamp2024, canAskForNotifications, ...latest() }
    const next = stepAfter([name, params] as Step, facts)
    if (!next) leave()
    else if (PASSED_ONCE.includes(name)) navigation.replace(...next)
    else navigation.navigate(...next)
  }
}
