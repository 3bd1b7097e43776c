/*
 * Gathers the listeners for outside events in one component that draws nothing, so they start and
 * end with its mounting. Shortcuts and notifications depend on what the country's app provides.
 */
import { useCountryApp } from '../app/CountryApp'
import { useSetupDeeplinking } from '../deep-links/useSetupDeeplinking'
import type { NotificationHandler } from '../notifications/types'
import { useSetupNotifeeNotificationListener } from '../notifications/useSetupNotifeeNotificationListener'
import { useForceMobileUpgrade } from '../upgrade/useForceMobileUpgrade'

const useNothing = () => {}

/**
 * A component of its own, because a hook can't be called conditionally but a component can be left
 * out.
 */
function Notifications({ useHandler }: { useHandler: () => NotificationHandler }) {
  useSetupNotifeeNotificationListener(useHandler())
  return null
}

/** What reaches the app from outside: links, shortcuts, notifications, and word that this version is too old. */
export function Arrivals() {
  const { appId, useNotificationHandler, useQuickActions = useNothing } = useCountryApp()
  useSetupDeeplinking()
  useQuickActions()
  useForceMobileUpgrade(appId)
  return useNotificationHandler ? <Notifications useHandler={useNotificationHandler} /> : null
}
