/*
 * Shows the member's distance in metres as a large figure, with a badge and a progress bar, and
 * links to the manual set-up. One check of the distance against the permitted range picks the
 * colour of figure and bar and decides on the badge. The component keeps no state, so each new
 * distance from the caller redraws the whole.
 */
import { BaseText, Box, Icon, isSmallScreen, ProgressBar, type Color } from '@/design-system'
import { formatNumber } from '@/foundation/money'
import { currentLocale } from '@/foundation/texts'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useT } from '../../../../../typed'
import {
  ACUITY_TEST_DISTANCE_IN_MM,
  acuityTestDistanceCheck,
  AcuityTestDistanceCheckResult,
} from '../distance'

/**
 * Taken out by name so that they can serve as keys of the colour table, which then has an entry
 * for each possible result.
 */
const { Before, Good, After } = AcuityTestDistanceCheckResult
// The usual orange is too pale to be read from across the room.
const colors = { [Before]: 'warning700HighContrast', [Good]: 'positive700', [After]: 'negative' } as const
/**
 * Keeps one decimal even for whole metres, so the figure doesn't change its form as the member
 * moves: 3000 mm is shown with a zero after the decimal mark.
 */
const oneDigit = { minimumFractionDigits: 1, maximumFractionDigits: 1 }

interface Props {
  /** In millimetres. */
  distance: number
  onSwitchToManualDistanceSetup(): void
  /** Marks a distance that isn't right. */
  showWarning?: boolean
}

/** How far away the member is, to be read from there. */
export function DistanceInfo({ distance, onSwitchToManualDistanceSetup, showWarning = false }: Props) {
  const t = useT()
  // 2900 mm is within the range, so it turns green with a tick although the bar stands at about
  // 0.97. The bar measures against 3000 mm, not against the range's limits, and its value passes 1
  // beyond that: 3300 mm gives 1.1.
  const check = acuityTestDistanceCheck(distance)
  const color = colors[check]
  return (
    <Box sx={{ gap: '$px12' }}>
      <Box sx={{ flexDirection: 'row', alignItems: 'center', gap: '$px8' }}>
        <BaseText size={isSmallScreen ? 'size40' : 'size56'} weight="black" color={color}>
          {formatNumber(distance / 1000, currentLocale(), oneDigit)}
        </BaseText>
        <BaseText size="size24" weight="medium" sx={{ flex: 1 }}>
          {t('eyecare:testFlow.meters')}
        </BaseText>
        {check === Good ? (
          <Badge visual="Check" backgroundColor="positive700" />
        ) : (
          showWarning && <Badge visual="Warning" backgroundColor="warning700HighContrast" />
        )}
      </Box>
      <ProgressBar
        progress={distance / ACUITY_TEST_DISTANCE_IN_MM}
        color={color}
        aria-label={t('eyecare:setupDistanceAutomatic.distance')}
      />
      <BaseText color="grey700">
        {t('eyecare:setupDistanceAutomatic.notWorking')}{' '}
        <InlineLink onPress={onSwitchToManualDistanceSetup}>
          {t('eyecare:setupDistanceAutomatic.manualModeQuestion')}
        </InlineLink>
      </BaseText>
    </Box>
  )
}

/**
 * The tick appears for any good distance, the warning only if the caller asked for it. Otherwise a
 * wrong distance shows by colour alone.
 */
function Badge(props: { visual: 'Check' | 'Warning'; backgroundColor: Color }) {
  const { visual, backgroundColor } = props
  return (
    <Box testID={`badge-${visual}`} sx={{ padding: '$px8', borderRadius: '$px32', backgroundColor }}>
      <Icon visual={visual} size="size32" color="white" />
    </Box>
  )
}
