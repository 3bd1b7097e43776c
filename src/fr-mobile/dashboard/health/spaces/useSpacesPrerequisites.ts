import { CommonActions } from '@react-navigation/native'
import { useMemo } from 'react'
import { SourceAppId } from '@/api-sdk/clinic/enums'
import type { SpacesActions, SpacesPrerequisites } from '@/features/spaces/SpacesContext'
import { useLatest } from '@/foundation/hooks'
import { useIsDebugMode } from '../../../developer/useIsDebugMode'
import { useFrNavigation, useT } from '../../../typed'
import { useItemsForTriage } from '../triage/offeredTopics'
import { clinicTarget } from './clinicTarget'

/** Where a space leads in the French app. */
export function useSpacesPrerequisites(): SpacesPrerequisites {
  const t = useT()
  const navigation = useFrNavigation()
  const topics = useLatest(useItemsForTriage())

  const actions = useMemo(
    (): SpacesActions => ({
      goToMedicalConversation: ({ id }) =>
        navigation.navigate('MedicalConversation', { medicalConversationId: id }),

      startClinicConversation(opening) {
        const { name, params } = clinicTarget(opening, topics.current, t)
        navigation.dispatch(CommonActions.navigate(name, params))
      },

      goToInAppAction({ contentId, contentType, ...space }) {
        const params = { ...space, showBack: true, showClose: false }
        if (contentType === 'breathing')
          navigation.navigate('BreathingExercise', { ...params, breathingExerciseId: contentId })
        else navigation.navigate('MeditationExercise', { ...params, meditationExerciseId: contentId })
      },

      goToTherapistList: () => navigation.navigate('TherapistList'),
    }),
    [navigation, t, topics],
  )
  return { actions, isTherapyEnabled: true, app: SourceAppId.KivoFr, isDebugMode: useIsDebugMode() }
}
