import { useEffect, useRef } from 'react'
import { SessionEndedError } from '@/api-sdk/core'
import { useSendAnswers } from '@/features/programs/survey/useSendAnswers'
import { useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { appState } from '@/platform/appState'
import { useClinicConsent } from '@/shared/clinic/consent/useConsents'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { SOURCE_TYPE, useIsPreventionAssessmentRevamp2024 } from './memberFacts'
import { useGetHealthProfessionalForCategory } from './professionals'
import { storedTraitsOf } from './storedTraits'
import type { ScoredCategoryId, SurveyAnswer } from './types'
import { useMeetProfessional } from './useMeetProfessional'
import { useSurveyResults } from './useSurveyResults'

/** Gives the function that tells what the answers say, and sends them. Nobody waits: they leave when they can. */
export function useFinishSurvey() {
  const isRevamp2024 = useIsPreventionAssessmentRevamp2024()
  const getResults = useSurveyResults()
  const { clinicConsent } = useClinicConsent()
  const getHealthProfessional = useGetHealthProfessionalForCategory()
  const meet = useMeetProfessional()
  const send = useSendAnswers()
  const { trackEvent } = useTracking()

  // The results lead back to the questions, and a corrected answer can change the topic. So it waits until they are left.
  const topic = useRef<ScoredCategoryId>(undefined)
  const askedFor = useRef<ScoredCategoryId>(undefined)
  /** In the survey of 2024 the professional writes without being asked to. */
  const letWrite = useLatest(async () => {
    const category = topic.current
    const professional = category && getHealthProfessional(category)
    if (!clinicConsent || !professional || askedFor.current === category) return
    askedFor.current = category
    try {
      await meet(professional, category)
    } catch (error) {
      askedFor.current = undefined
      if (error instanceof SessionEndedError) return
      Logger.warn('Could not open a conversation after the screening', { error })
    }
  })
  useEffect(() => {
    const leave = () => void letWrite.current()
    // The phone may end an app that is put away, and nobody would write.
    const stopListening = appState.onChange((state) => state === 'background' && leave())
    return () => {
      stopListening()
      leave()
    }
  }, [letWrite])

  return (answers: readonly SurveyAnswer[]) => {
    const { results, professionalFor } = getResults(answers)
    topic.current = isRevamp2024 ? professionalFor : undefined
    trackEvent({
      name: 'form_submitted',
      properties: { form_name: SOURCE_TYPE, content: results.score.byCategory[0]?.category },
      options: { sendToCustomerIo: true },
    })
    void send(SOURCE_TYPE, storedTraitsOf(results))
    return results
  }
}
