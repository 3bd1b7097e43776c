import { useState, type ReactNode } from 'react'
import { Button, VStack } from '@/design-system'
import { useT } from '../../../typed'

const SHORT = 3

interface Props<Item> {
  items: readonly Item[]
  /** A list that begins whole stays so when a later search finds more. */
  canBeginWhole?: boolean
  children(item: Item): ReactNode
}

/** The first few, and a button for the others. */
export function ShortList<Item>({ items, canBeginWhole, children }: Props<Item>) {
  const t = useT()
  const [isWhole, setIsWhole] = useState(canBeginWhole && items.length <= SHORT)
  return (
    <VStack gap="$px8">
      {(isWhole ? items : items.slice(0, SHORT)).map(children)}
      {!isWhole && items.length > SHORT && (
        <Button variant="secondary" onPress={() => setIsWhole(true)}>
          {t('helpCenter:search.moreResult')}
        </Button>
      )}
    </VStack>
  )
}
