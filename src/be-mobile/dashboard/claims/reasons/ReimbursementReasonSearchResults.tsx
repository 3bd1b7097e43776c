import { useMemo } from 'react'
import type { ReimbursementReasonItem } from '@/api-sdk/be/records/reimbursementReason'
import { Text, VStack } from '@/design-system'
import { useT } from '../../../typed'
import { useAllCoverageItems } from '../../coverage/catalogue/useCoverageItems'
import { createReasonSearch } from './reasonSearch'
import { searchedNames } from './reasonTitle'
import { ReimbursementReasonLine } from './ReimbursementReasonLine'

interface Props {
  options: ReimbursementReasonItem[]
  text: string
}

export function ReimbursementReasonSearchResults({ options, text }: Props) {
  const t = useT()
  const coverageItems = useAllCoverageItems()
  const search = useMemo(
    () => createReasonSearch({ options, namesOf: (item) => searchedNames(item, t), coverageItems }),
    [options, coverageItems, t],
  )
  const { items, isMatch } = search(text)

  return (
    <VStack gap="$px12">
      {!isMatch && (
        <Text role="status" color="grey700">
          {t('app:postCare.reasonChoice.noMatch')}
        </Text>
      )}
      {items.map((item) => (
        <ReimbursementReasonLine key={item.reason} item={item} />
      ))}
    </VStack>
  )
}
