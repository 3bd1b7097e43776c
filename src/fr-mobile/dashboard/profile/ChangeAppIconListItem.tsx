import { useListAchievementsQuery } from '@/api-sdk/fr/gamification'
import { ListItem } from '@/design-system'
import { useProgramCatalogue } from '@/features/programs/program/useAvailablePrograms'
import { useGetRewardedIcons } from '@/features/programs/reward/rewardedIcons'
import { appIcons, DEFAULT_APP_ICONS, type AppIconName } from '@/shared/common-mobile/app-icon/appIcons'
import { useIsDebugMode } from '../../developer/useIsDebugMode'
import { useOpen, useT } from '../../typed'

/** For everybody, from the start: a row that came later would push the next ones from under the finger. */
export function ChangeAppIconListItem() {
  const t = useT()
  const open = useOpen()
  const isDebugMode = useIsDebugMode()
  const { programs, isComplete, hasFailed } = useProgramCatalogue()
  const achievements = useListAchievementsQuery()
  const earned = useGetRewardedIcons(programs)
  const icons = isDebugMode ? (Object.keys(appIcons) as AppIconName[]) : [...DEFAULT_APP_ICONS, ...earned]
  // Opened earlier, the sheet would lack the icons that the member has earned.
  const areKnown = (isComplete || hasFailed) && !achievements.isLoading
  return (
    <ListItem
      decorProps={{ type: 'icon', visual: 'Picture', size: 'size32' }}
      title={t('app:userProfileTabScreen.body.listItem.changeAppIcon.title')}
      onPress={areKnown ? open('ChangeAppIconModal', { icons }) : undefined}
    />
  )
}
