/*
 * Lays out the three tabs of the dashboard and decides which one opens first. An experiment may
 * replace Home as the first tab, and the choice is then tracked. The Health tab can carry a badge,
 * whose code is turned into a translated text.
 */
import { useEffect } from 'react'
import { useLatest } from '@/foundation/hooks'
import { useOpenWaiting } from '@/shared/common-mobile/navigation/openLater'
import { Tabs } from '@/shared/common-mobile/navigation/Tabs'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useHealthBadge } from '../dashboard/health/tab/useHealthBadge'
import { useHealthServicesFirstExperiment } from '../services/experiments'
import { useFamilyChecks } from '../dashboard/family/useFamilyChecks'
import { useT } from '../typed'

function useFirstTab() {
  const { isEnabled, defaultTab: tab } = useHealthServicesFirstExperiment()
  // Held in a ref, so that a new `trackEvent` function on a later render doesn't send the event
  // again.
  const track = useLatest(useTracking().trackEvent)
  // Sent on mount, and again if the experiment is switched on or its tab changes; members outside
  // the experiment send nothing.
  useEffect(() => {
    if (isEnabled) track.current({ name: 'app_tab_defaulted', properties: { tab } })
  }, [isEnabled, tab, track])
  // The tab of a disabled experiment is ignored, whatever it holds.
  return isEnabled ? tab : 'Home'
}

export function DashboardTabNavigator() {
  const t = useT()
  const first = useFirstTab()
  const badge = useHealthBadge()
  useOpenWaiting()
  useFamilyChecks()

  return (
    <Tabs
      first={first}
      tabs={{
        Home: { label: t('app:tabIconLabelHome'), icon: 'KivoLogo' },
        Health: {
          label: t('app:tabIconLabelHealth'),
          icon: 'Heart',
          badge: badge && t(`app:tabHealthBadge.${badge}`),
        },
        Profile: { label: t('app:tabProfile'), icon: 'ProfileSettings' },
      }}
    />
  )
}
