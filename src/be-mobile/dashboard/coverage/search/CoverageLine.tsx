import { memo } from 'react'
import type { Id } from '@/api-sdk/core'
import { Action } from '@/design-system'
import { useOpen } from '../../../typed'
import type { CoverageItem } from '../catalogue/coverageItem'

interface Props {
  item: CoverageItem
  beneficiaryId: Id
  isOption: boolean
}

/** A result that stays while the member types isn't drawn again. */
export const CoverageLine = memo(function CoverageLine({ item, ...whose }: Props) {
  const open = useOpen()
  return (
    <Action
      title={item.content.title}
      decorProps={{ type: 'emoji', visual: item.visual, size: 'size24' }}
      onPress={open('CoverageItemDetails', { coverageItemId: item.id, ...whose })}
    />
  )
})
