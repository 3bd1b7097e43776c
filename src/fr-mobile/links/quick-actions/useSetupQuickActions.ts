import { useEffect, useMemo } from 'react'
import { useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { device } from '@/platform/device'
import { quickActions, type QuickAction } from '@/platform/quickActions'
import { openWhenReady } from '@/shared/common-mobile/navigation/openLater'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { useIsLoggedIn } from '@/shared/common-mobile/session/LoginContext'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type FrT } from '../../typed'
import { openForMember, type Target } from '../memberLink'

/** In the order in which they show. Each has the texts of its type. */
const ACTIONS = [
  {
    type: 'video',
    icon: 'symbol:play.rectangle',
    target: { name: 'VideoPlayer', params: { videoId: 'TKPOPfVKQDWGDkCNLio9qQ' } },
  },
  {
    type: 'tpCard',
    icon: 'symbol:creditcard',
    target: { name: 'KivoCard', params: { addToWallet: false } },
  },
  {
    type: 'breathing',
    icon: 'symbol:wind',
    target: { name: 'BreathingExercise', params: { breathingExerciseId: '148644817' } },
  },
  { type: 'medicalChat', icon: 'symbol:stethoscope', target: { name: 'MedicalChat' } },
] as const satisfies { type: string; icon: string; target: Target }[]

const getQuickActions = (t: FrT) =>
  ACTIONS.map(({ type, icon, target }, index) => ({
    action: {
      id: String(index),
      title: t(`app:quickActions.${type}.title`),
      subtitle: t(`app:quickActions.${type}.subtitle`),
      icon,
      params: { type },
    },
    target,
  }))

const register = (actions: QuickAction[]) =>
  void quickActions.set(actions).catch((error) => Logger.warn('Could not set the quick actions', { error }))

/** The shortcuts on the app's icon, on iOS only. */
export function useSetupQuickActions() {
  const t = useT()
  const items = useMemo(() => getQuickActions(t), [t])
  const loggedIn = useIsLoggedIn().isLoggedIn === true
  const { trackEvent } = useTracking()

  const choose = useLatest((action: QuickAction) => {
    Logger.debug('Quick action received', { action })
    const item = items.find((known) => known.action.params.type === action.params?.type)
    if (!item) return
    trackEvent({
      name: 'link_clicked',
      properties: { name: 'quick_action', content: item.action.params.type },
    })
    openForMember({ loggedIn, navigate: loggedIn ? openWhenReady : rootNavigation.navigate }, item.target)
  })

  useEffect(() => {
    if (device.os !== 'ios') return undefined
    register(items.map(({ action }) => action))
    const stopListening = quickActions.listen((action) => choose.current(action))
    return () => {
      stopListening()
      // Another country's app wouldn't know what they open.
      register([])
    }
  }, [items, choose])
}
