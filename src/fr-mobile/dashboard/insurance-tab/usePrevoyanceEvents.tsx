import { useMemo } from 'react'
import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { PrevoyanceEventType } from '@/api-sdk/fr/enums/prevoyance'
import { useMemberPrevoyanceEventsQuery } from '@/api-sdk/fr/prevoyance/events'
import type { PrevoyanceEvent } from '@/api-sdk/fr/records/prevoyance'
import { ListItem } from '@/design-system'
import { datetimeFromString } from '@/foundation/dates'
import { useT, type Open } from '../../typed'
import { waitsForMember } from '../prevoyance/rules'
import { toSegment } from './segment'

/** Work stoppages only. */
export function usePrevoyanceEvents(open: Open) {
  const events = useMemberPrevoyanceEventsQuery(useCurrentUserId())
  const rows = useMemo(
    () =>
      listedSoFar(events.data)
        .filter(({ type }) => type === PrevoyanceEventType.WorkStoppage)
        .map((event) => ({
          type: 'prevoyance-event',
          key: event.id,
          // One that lacks a paper stands under "in progress", here and among the claims.
          date: waitsForMember(event) ? undefined : datetimeFromString(event.date),
          render: () => <PrevoyanceEventListItem event={event} open={open} />,
        })),
    [events.data, open],
  )
  return toSegment(rows, [events])
}

function PrevoyanceEventListItem({ event, open }: { event: PrevoyanceEvent; open: Open }) {
  const t = useT()
  const { id, type, date: startDate, endDate } = event
  const tag = {
    type: 'colored_tag',
    color: 'warning',
    children: t('app:prevoyanceEventListItem.cta'),
  } as const
  return (
    <ListItem
      title={t('app:prevoyanceEventListItem.title')}
      subtitle={
        endDate
          ? t('app:prevoyanceEventListItem.subtitle', { startDate, endDate })
          : t('app:prevoyanceEventListItem.subtitleOngoing', { startDate })
      }
      decorProps={{ type: 'icon', visual: 'DocumentHeart', size: 'size32' }}
      optionProps={waitsForMember(event) ? tag : undefined}
      onPress={open(
        'PrevoyanceEventDetails',
        { prevoyanceEventId: id, prevoyanceEventType: type },
        { link: `open_prevoyance_${type}` },
      )}
    />
  )
}
