import { BaseText, Icon, PressArea, Screen } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { getLeagueWeekName } from '../../calendar'
import { useT } from '../../typed'

interface Props {
  week: number
  weekProgressFrozen: boolean
  /** Then there is only the way back. */
  isOnboarding: boolean
  onWeekSelection(): void
  onInvite(): void
}

// The podium's rays reach up to the bar.
const inFront = { zIndex: 1 }

export function LeaderboardNav({ week, weekProgressFrozen, isOnboarding, onWeekSelection, onInvite }: Props) {
  const t = useT()
  const language = useLanguage()
  if (isOnboarding) return <Screen.Nav style={inFront} leftItem={<Screen.BackButton />} />

  const renderTitle = () => (
    <PressArea
      aria-haspopup="dialog"
      onPress={onWeekSelection}
      sx={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: '$px4', height: 44 }}
    >
      <BaseText weight="medium" numberOfLines={1} maxFontSizeMultiplier={1.5} sx={{ flexShrink: 1 }}>
        {getLeagueWeekName(week, language, t, weekProgressFrozen)}
      </BaseText>
      <Icon visual="ArrowDropdown" size="size16" color="grey900" />
    </PressArea>
  )
  const invite = (
    <Screen.NavButton
      visual="PersonAdd"
      accessibilityLabel={t('walkingChallenge:leaderboardScreen.cta')}
      onPress={onInvite}
    />
  )
  return (
    <Screen.Nav
      style={inFront}
      alwaysShowTitle
      leftItem={<Screen.BackButton />}
      renderTitle={renderTitle}
      rightItem={invite}
    />
  )
}
