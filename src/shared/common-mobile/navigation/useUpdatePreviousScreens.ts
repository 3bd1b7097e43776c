import { CommonActions, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native'
import { useCallback } from 'react'
import { useLatest } from '@/foundation/hooks'

interface Below {
  name: string
  key?: string
  params?: object
}

interface Changes {
  removeRoutesMatching?(route: Below): boolean
  /** Each goes right below this screen, unless a route of its name lies below already. */
  insertMissingRoutes?: Below[]
}

/** Decides where going back from this screen leads, by rewriting the routes below it. */
export function useUpdatePreviousScreens(changes: Changes) {
  const navigation = useNavigation()
  const { key } = useRoute()
  const latest = useLatest(changes)

  useFocusEffect(
    useCallback(() => {
      const state = navigation.getState()
      if (!state) return
      const { removeRoutesMatching, insertMissingRoutes = [] } = latest.current
      const position = state.routes.findIndex((route) => route.key === key)
      const kept = state.routes.slice(0, position).filter((route) => !removeRoutesMatching?.(route))
      const missing = insertMissingRoutes.filter(({ name }) => !kept.some((route) => route.name === name))
      if (kept.length === position && !missing.length) return
      const routes = [...kept, ...missing, ...state.routes.slice(position)]
      navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 } as typeof state))
    }, [navigation, key, latest]),
  )
}
