import { useAvailablePrograms } from '@/features/programs/program/useAvailablePrograms'
import { useGetRewardedIcons } from '@/features/programs/reward/rewardedIcons'
import { appIcons, DEFAULT_APP_ICONS, type AppIconName } from '@/shared/common-mobile/app-icon/appIcons'
import { useIsDebugMode } from '../../developer/useIsDebugMode'
import { useOpen, useT } from '../../typed'
import { ProfileRow } from './ProfileRow'

/** For everybody, from the start: a row that came later would push the next ones from under the finger. */
export function ChangeAppIconListItem() {
  const t = useT()
  const open = useOpen()
  const isDebugMode = useIsDebugMode()
  const programs = useAvailablePrograms()
  const earned = useGetRewardedIcons(programs)
  const icons = isDebugMode ? (Object.keys(appIcons) as AppIconName[]) : [...DEFAULT_APP_ICONS, ...earned]
  return (
    <ProfileRow
      icon="Picture"
      title={t('app:userProfileTabScreen.body.listItem.changeAppIcon.title')}
      onPress={open('ChangeAppIconModal', { icons })}
    />
  )
}
