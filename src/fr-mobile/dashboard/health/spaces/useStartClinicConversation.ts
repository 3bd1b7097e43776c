import { CommonActions } from '@react-navigation/native'
import { useCallback } from 'react'
import type { ConversationOpening } from '@/features/spaces/SpacesContext'
import { useLatest } from '@/foundation/hooks'
import { useFrNavigation, useT } from '../../../typed'
import { useItemsForTriage } from '../../help/professionals/offeredTopics'
import { clinicTarget } from './clinicTarget'

/** The way from a space or an article to the clinic. */
export function useStartClinicConversation() {
  const t = useT()
  const navigation = useFrNavigation()
  const topics = useLatest(useItemsForTriage())
  return useCallback(
    (opening: ConversationOpening) => {
      const { name, params } = clinicTarget(opening, topics.current, t)
      navigation.dispatch(CommonActions.navigate(name, params))
    },
    [navigation, t, topics],
  )
}
