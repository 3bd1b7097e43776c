import type { InsuranceLimit } from '@/api-sdk/be/records/cover'
import { capitalize, ListItem, ProgressBar, Text, VStack } from '@/design-system'
import { useToday } from '@/foundation/today'
import { useOpen, useT } from '../../../typed'
import { consumptionOf, limitEmoji, limitName, otherYearOf } from './limitLabels'

/** One row for each limit, which opens its details. */
export function UserLimits({ limits }: { limits: InsuranceLimit[] }) {
  const t = useT()
  const open = useOpen()
  const today = useToday()
  return limits.map((limit) => {
    const consumption = consumptionOf(limit)
    return (
      <ListItem
        key={`${limit.limitType} ${limit.startDate}`}
        title={[capitalize(limitName(limit.limitType, t)), otherYearOf(limit, today)]
          .filter(Boolean)
          .join(' ')}
        subtitleView={
          consumption && (
            <VStack gap="$px4">
              <Text size="size14" color="grey700">
                {consumption.text}
              </Text>
              <ProgressBar aria-hidden size="sm" progress={consumption.share} />
            </VStack>
          )
        }
        decorProps={{ type: 'emoji', visual: limitEmoji(limit.limitType) }}
        onPress={open('LimitDetails', { limit })}
      />
    )
  })
}
