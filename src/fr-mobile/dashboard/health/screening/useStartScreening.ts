import { CommonActions } from '@react-navigation/native'
import { useCallback } from 'react'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { useLatest } from '@/foundation/hooks'
import { cancelReminder } from '@/shared/clinic/consent/reminder'
import { awaitConsent, type HealthServicesConsentResult } from '@/shared/clinic/consent/results'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrNavigation } from '../../../typed'
import {
  useIsPreventionAssessmentRevamp2024,
  useIsPreventionAssessmentRevamp2024ShouldSkipIntro,
  useUserHasBaby,
} from './survey/memberFacts'
import { CALLER, useLeaveScreening } from './useLeaveScreening'

/** Brings back the survey that the member has begun, with its answers. Whatever lay above it stays open below. */
function returnToSurvey() {
  const state = rootNavigation.getRootState()
  const survey = state?.routes.find(
    ({ name, state: steps }) =>
      name === 'LifestyleScreening' &&
      steps?.routes.some((step) => step.name === 'LifestyleScreeningQuestion'),
  )
  if (!state || !survey) return false
  const others = state.routes.filter((route) => route !== survey)
  rootNavigation.dispatch(
    CommonActions.reset({ ...state, index: others.length, routes: [...others, survey] }),
  )
  return true
}

interface StartOptions {
  /** The member may put it off, and is asked for the clinic's consent too. */
  isPostOnboarding?: boolean
}

/** Gives the function that begins the screening: it asks for the consent, then the questions. */
export function useNavigateToLifestyleScreening() {
  const navigation = useFrNavigation()
  const leave = useLeaveScreening()
  const { trackEvent } = useTracking()
  const { guessGender } = useCurrentUser()
  const hasBaby = useUserHasBaby() ?? false
  const isRevamp2024 = useIsPreventionAssessmentRevamp2024()
  const skipsIntro = useIsPreventionAssessmentRevamp2024ShouldSkipIntro()

  const goOn = useLatest(({ hasGivenConsentForPrevention }: HealthServicesConsentResult) => {
    if (!hasGivenConsentForPrevention) return leave()
    // Whoever begins needs no reminder of it any more.
    void cancelReminder()
    trackEvent({
      name: 'prevention_assessment_started',
      properties: { guessGender, hasBaby, version: isRevamp2024 ? '2024' : '2023' },
      options: { sendToCustomerIo: true },
    })
    if (skipsIntro) navigation.navigate('LifestyleScreeningQuestion', { category: 'prevention' })
    else navigation.navigate('LifestyleScreeningPreventionIntro')
  })

  return useCallback(
    ({ isPostOnboarding = false }: StartOptions = {}) => {
      if (returnToSurvey()) return
      // Whatever led here, such as a link, may have gone by the time the member answers.
      awaitConsent(CALLER, (result) => goOn.current(result))
      navigation.navigate('HealthServicesConsent', {
        callerId: CALLER,
        canSkip: isPostOnboarding,
        showClinic: isPostOnboarding,
      })
    },
    [navigation, goOn],
  )
}
