import { useMemo } from 'react'
import { SourceAppId } from '@/api-sdk/clinic/enums'
import type { SpacesActions, SpacesPrerequisites } from '@/features/spaces/SpacesContext'
import { useIsDebugMode } from '../../../developer/useIsDebugMode'
import { useFrNavigation } from '../../../typed'
import { actionButtons } from './actionButtons'
import { contentTarget, opening } from './opening'
import { useStartClinicConversation } from './useStartClinicConversation'

/** Where a space leads in the French app. */
export function useSpacesPrerequisites(): SpacesPrerequisites {
  const navigation = useFrNavigation()
  const startClinicConversation = useStartClinicConversation()

  const actions = useMemo(
    (): SpacesActions => ({
      ...actionButtons,
      startClinicConversation,
      goToMedicalConversation: ({ id }) =>
        navigation.navigate('MedicalConversation', { medicalConversationId: id }),
      goToInAppAction: (content) =>
        navigation.dispatch(opening(contentTarget(content), content.navigationType)),
      goToTherapistList: ({ navigationType } = {}) =>
        navigation.dispatch(
          opening({ name: 'ClinicBooking', params: { screen: 'TherapistList' } }, navigationType),
        ),
    }),
    [navigation, startClinicConversation],
  )
  return { actions, isTherapyEnabled: true, app: SourceAppId.KivoFr, isDebugMode: useIsDebugMode() }
}
