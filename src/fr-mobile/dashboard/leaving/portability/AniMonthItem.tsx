import type { Id } from '@/api-sdk/core'
import type { AniJustificationType } from '@/api-sdk/fr/enums/portability'
import { ListItem } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrNavigation, useT } from '../../../typed'

const STATUSES = {
  valid: { text: 'valid', visual: 'RoundedCheck', variant: 'positive', color: 'grey700' },
  not_needed: { text: 'notNeeded', visual: 'RoundedCheck', variant: 'positive', color: 'grey700' },
  next_month: { text: 'nextMonth', visual: 'RoundedInfo', variant: 'grey500', color: 'grey700' },
  invalid: { text: 'invalid', visual: 'RoundedWarning', variant: 'negative', color: 'negative700' },
  missing: { text: 'missing', visual: 'RoundedWarning', variant: 'warning', color: 'warning700HighContrast' },
  unchecked: { text: 'unchecked', visual: 'TimeSimple', variant: 'grey500', color: 'grey700' },
} as const

const NOTHING_TO_SEND = ['not_needed', 'next_month']

export interface AniMonthItemProps {
  policyId: Id
  title: string
  month: string
  /** One that has no words here leaves the row with its title alone. */
  status: string
  justificationType: AniJustificationType
  /** Portability has begun this month, and nothing was sent for it: its first proof comes next month. */
  isCurrentMonthAniCoverageFirstMonth?: boolean
  firstDayAfterAniEntryMonth?: Date
}

/** What we know of one month, and the way to its proofs. */
export function AniMonthItem({
  title,
  status,
  isCurrentMonthAniCoverageFirstMonth,
  firstDayAfterAniEntryMonth,
  ...target
}: AniMonthItemProps) {
  const t = useT()
  const navigation = useFrNavigation()
  const { trackEvent } = useTracking()

  if (isCurrentMonthAniCoverageFirstMonth) {
    return (
      <ListItem
        title={title}
        subtitle={t('app:aniMonthItem.displayStatus.aniEntry', { firstDayAfterAniEntryMonth })}
        decorProps={{ type: 'emoji', visual: '⏸️', size: 'size24' }}
      />
    )
  }

  function open() {
    trackEvent({
      name: 'button_clicked',
      properties: { name: 'ani_month_item', content: 'send_justification' },
    })
    navigation.navigate('MonthlyAniJustificationItem', target)
  }
  const look = status in STATUSES ? STATUSES[status as keyof typeof STATUSES] : undefined
  return (
    <ListItem
      title={title}
      subtitle={look && t.rich(`app:aniMonthItem.displayStatus.${look.text}`)}
      subtitleColor={look?.color}
      decorProps={look && { type: 'icon', visual: look.visual, variant: look.variant, size: 'size24' }}
      onPress={NOTHING_TO_SEND.includes(status) ? undefined : open}
    />
  )
}
