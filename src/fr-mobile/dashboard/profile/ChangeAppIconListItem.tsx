import { useAvailablePrograms } from '@/features/programs/program/useAvailablePrograms'
import { useGetRewardedIcons } from '@/features/programs/reward/rewardedIcons'
import { appIcons, DEFAULT_APP_ICONS, type AppIconName } from '@/shared/common-mobile/app-icon/appIcons'
import { useUpdateAppIcon } from '@/shared/common-mobile/app-icon/useUpdateAppIcon'
import { useIsDebugMode } from '../../developer/useIsDebugMode'
import { useOpen, useT } from '../../typed'
import { ProfileRow } from './ProfileRow'

/** For whoever has another icon, or a programme that gives one. Testers may choose any. */
export function ChangeAppIconListItem() {
  const t = useT()
  const open = useOpen()
  const isDebugMode = useIsDebugMode()
  const programs = useAvailablePrograms()
  const earned = useGetRewardedIcons(programs)
  const { currentIcon } = useUpdateAppIcon()

  const icons = isDebugMode ? (Object.keys(appIcons) as AppIconName[]) : [...DEFAULT_APP_ICONS, ...earned]
  const hasChoice = icons.length > 1 || currentIcon !== 'default' || programs.some(({ iconCode }) => iconCode)
  return hasChoice ? (
    <ProfileRow
      icon="Picture"
      title={t('app:userProfileTabScreen.body.listItem.changeAppIcon.title')}
      onPress={open('ChangeAppIconModal', { icons })}
    />
  ) : null
}
