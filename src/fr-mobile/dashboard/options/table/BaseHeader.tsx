import type { Policy } from '@/api-sdk/fr/records/policy'
import { Text, VStack } from '@/design-system'
import { usePolicyCostsQuery } from '../../../pricing/BaseAndOptionsCosts'
import { formatCost } from '../../../pricing/formatCost'
import { useT } from '../../../typed'

/** Heads the column of the cover without any option. Its price is what an employee pays for themselves. */
export function BaseHeader({ policy, isShared }: { policy: Policy; isShared: boolean }) {
  const t = useT()
  const base = usePolicyCostsQuery(policy).data?.beneficiaryCosts('primary')[0]?.base
  const price = formatCost(isShared ? base : base?.withoutParticipation())
  return (
    <VStack gap="$px8">
      <Text weight="bold">{t('app:subscribeOptionTable.base.header')}</Text>
      {price && (
        <Text size="size14" color="grey700">
          {t('app:subscribeOptionTable.base.price', { price })}
        </Text>
      )}
    </VStack>
  )
}
