import { useListAchievementsQuery, type MemberAchievement } from '@/api-sdk/fr/gamification'
import { ListItem } from '@/design-system'
import { useProgramCatalogue } from '@/features/programs/program/useAvailablePrograms'
import { getRewardedIcons } from '@/features/programs/reward/rewardedIcons'
import { appIcons, DEFAULT_APP_ICONS, type AppIconName } from '@/shared/common-mobile/app-icon/appIcons'
import { useIsDebugMode } from '../../developer/useIsDebugMode'
import { useOpen, useT } from '../../typed'

/** For everybody, from the start: a row that came later would push the next ones from under the finger. */
export function ChangeAppIconListItem() {
  const t = useT()
  const open = useOpen()
  const isDebugMode = useIsDebugMode()
  const { programs, isComplete, queries } = useProgramCatalogue({ includesClosed: true })
  const achievements = useListAchievementsQuery()
  const failed = [...queries, achievements].filter(
    ({ data, error, isFetching }) => data === undefined && error && !isFetching,
  )

  function iconsOf(achieved: MemberAchievement[]) {
    if (isDebugMode) return Object.keys(appIcons) as AppIconName[]
    return [...DEFAULT_APP_ICONS, ...getRewardedIcons(programs, achieved)]
  }
  // Opened earlier, the sheet would lack the icons that the member has earned.
  const openSheet =
    isComplete && achievements.data
      ? open('ChangeAppIconModal', { icons: iconsOf(achievements.data) })
      : undefined
  const tryAgain = () => failed.forEach(({ refetch }) => void refetch())
  return (
    <ListItem
      decorProps={{ type: 'icon', visual: 'Picture', size: 'size32' }}
      title={t('app:userProfileTabScreen.body.listItem.changeAppIcon.title')}
      subtitle={failed.length > 0 && t('app:userProfileTabScreen.body.listItem.changeAppIcon.failed')}
      onPress={failed.length > 0 ? tryAgain : openSheet}
    />
  )
}
