/*
 * Shows two cards side by side, one for the teeth and one for the eyes, each with a line on
 * whether a visit is due. The line comes from the matching appointment in the results, or from
 * there being none. With large letters the cards stand below each other.
 */
import { Box, Card, Emoji, Text, VStack } from '@/design-system'
import { useHasLargeLetters } from '@/design-system/typography/useHasLargeLetters'
import { useT } from '../../../../typed'
import type { MedicalAppointmentRecommendation } from '../survey/types'
import { useTrackTab } from './useTrackTab'

/**
 * The types serve twice, to find the appointment and as part of a translation key, so the spelling
 * has to match in both places.
 */
const CHECKUPS = [
  { type: 'dentist', emoji: '🦷' },
  { type: 'ophtalmologist', emoji: '👁️' },
] as const

/** Whoever doesn't remember the last visit may still have been there lately. */
function needOf(appointment: MedicalAppointmentRecommendation | undefined) {
  // No entry for a check-up means that it isn't needed. An entry without a recommended visit gives
  // 'maybeNeeded', one with it 'needed'.
  if (!appointment) return 'notNeeded'
  return appointment.recommendedVisit ? 'needed' : 'maybeNeeded'
}

/** Whether it is time for a check-up of the teeth and of the eyes. */
export function HealthTab({ appointments }: { appointments: readonly MedicalAppointmentRecommendation[] }) {
  const t = useT()
  const isStacked = useHasLargeLetters()
  // The 1 is this tab's place in the score screen's list, where it is mounted when chosen.
  useTrackTab(1, 'Health')
  return (
    <Box
      sx={{
        flexDirection: isStacked ? 'column' : 'row',
        gap: '$px24',
        paddingVertical: 20,
        paddingHorizontal: '$px4',
      }}
    >
      {CHECKUPS.map(({ type, emoji }) => {
        // Undefined when the results have no such entry, and the count below is then undefined
        // too.
        const appointment = appointments.find((one) => one.type === type)
        return (
          <Card key={type} sx={isStacked ? undefined : { flex: 1 }}>
            <VStack gap="$px4" sx={{ alignItems: 'center' }}>
              <Emoji visual={emoji} size={64} sx={{ marginBottom: '$px12' }} />
              <Text weight="medium" textAlign="center">
                {t(`app:lifestyleScreeningScoreScreen.appointment.${type}`)}
              </Text>
              <Text size="size14" color="grey700" textAlign="center">
                {t(`app:lifestyleScreeningScoreScreen.appointment.${needOf(appointment)}`, {
                  count: appointment?.recommendedYearsBetweenVisits,
                })}
              </Text>
            </VStack>
          </Card>
        )
      })}
    </Box>
  )
}
