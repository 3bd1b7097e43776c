import { BottomSheet } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { ChoiceList } from '@/shared/common-mobile/screens/ChoiceList'
import { getLeagueWeekName } from '../../calendar'
import { useT } from '../../typed'

const WEEKS = [0, -1, -2]

interface Props {
  isVisible: boolean
  week: number
  weekProgressFrozen: boolean
  onClose(week: number): void
}

export function WalkingChallengeWeekSelectionModal({ isVisible, week, weekProgressFrozen, onClose }: Props) {
  const t = useT()
  const language = useLanguage()
  const title = t('walkingChallenge:leaderboardScreen.weeks')
  const nameOf = (one: number) => getLeagueWeekName(one, language, t, !one && weekProgressFrozen)
  return (
    <BottomSheet.Modal visible={isVisible} closeButton="close" title={title} onClose={() => onClose(week)}>
      <ChoiceList
        label={title}
        choices={WEEKS.map((one) => ({ value: String(one), title: nameOf(one) }))}
        chosen={String(week)}
        onChoose={(chosen) => onClose(Number(chosen))}
      />
    </BottomSheet.Modal>
  )
}
