import { useOpenWaiting } from '@/shared/common-mobile/navigation/openLater'
import { Tabs } from '@/shared/common-mobile/navigation/Tabs'
import { useT } from '../typed'

export function DashboardTabNavigator() {
  const t = useT()
  useOpenWaiting()

  return (
    <Tabs
      first="Home"
      tabs={{
        Home: { label: t('app:tabIconLabelHome'), icon: 'KivoLogo' },
        Health: { label: t('app:tabIconLabelHealth'), icon: 'Heart' },
        Profile: { label: t('app:tabProfile'), icon: 'ProfileSettings' },
      }}
    />
  )
}
