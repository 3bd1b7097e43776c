import type { WaitingPeriod } from '@/api-sdk/be/records/cover'
import { Alert, Collapsible, Icon, Li, Text, Ul } from '@/design-system'
import { useToday } from '@/foundation/today'
import { useT } from '../../../typed'
import { isWaitingPeriodActive } from '../../coverage/delays/delays'

const TEXTS = 'app:profile.addDependent.home'

const RESTRICTIONS = [
  ['hospitalization', 'Hospitalization'],
  ['hospitalization', 'FertilityTreatments'],
  ['ambulatory', 'Optics'],
  ['dental', 'Dental'],
] as const

interface Props {
  planCoverages: readonly string[]
  waitingPeriod: WaitingPeriod | null
}

export function WaitingPeriodBanner({ planCoverages, waitingPeriod }: Props) {
  const t = useT()
  const today = useToday()
  if (!waitingPeriod || !isWaitingPeriodActive(waitingPeriod, today)) return null
  const { endDate: date, durationInMonths } = waitingPeriod
  return (
    <Alert variant="informative">
      <Collapsible>
        <Collapsible.Trigger sx={{ flexDirection: 'row', alignItems: 'center', gap: '$px8' }}>
          {({ open }) => (
            <>
              <Text weight="medium" sx={{ flex: 1 }}>
                {t(`${TEXTS}.waitingPeriodBannerTitle`, { date })}
              </Text>
              <Icon visual={open ? 'ArrowDropup' : 'ArrowDropdown'} size={16} color="$grey600" />
            </>
          )}
        </Collapsible.Trigger>
        <Collapsible.Content sx={{ gap: '$px8', paddingTop: '$px8' }}>
          {durationInMonths ? (
            <Text>{t(`${TEXTS}.waitingPeriodBannerSubtitle`, { durationInMonths })}</Text>
          ) : null}
          <Ul>
            {RESTRICTIONS.filter(([coverage]) => planCoverages.includes(coverage)).map(([, name]) => (
              <Li key={name}>{t(`${TEXTS}.waitingPeriodRestriction${name}`)}</Li>
            ))}
          </Ul>
        </Collapsible.Content>
      </Collapsible>
    </Alert>
  )
}
