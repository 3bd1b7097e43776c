import type { ReimbursementReasonItem } from '@/api-sdk/be/records/reimbursementReason'
import { SelectOptionItem } from '@/design-system'
import { useBeNavigation, useT } from '../../../typed'
import { useClaim } from '../context'
import { afterReason } from '../steps'
import { reasonTitle } from './reasonTitle'

export function ReimbursementReasonLine({ item }: { item: ReimbursementReasonItem }) {
  const t = useT()
  const navigation = useBeNavigation()
  const { chooseReason } = useClaim()
  return (
    <SelectOptionItem
      title={reasonTitle(item.reason, t)}
      decorProps={{ type: 'emoji', visual: item.emoji, size: 'size24' }}
      onPress={() => {
        chooseReason(item)
        navigation.navigate(afterReason(item))
      }}
    />
  )
}
