import type { BeDependent } from '@/api-sdk/be/records/family'
import { Accordion, Paragraph } from '@/design-system'
import { useT } from '../../../typed'
import type { BlockOf } from '../catalogue/coverageItem'
import type { CoverageItemId } from '../catalogue/ids'
import { EuropAssistance } from '../travel/EuropAssistance'

interface Props {
  block: BlockOf<'accordion'>
  itemId: CoverageItemId
  /** The people whose card numbers the item on care abroad lists. */
  beneficiary?: BeDependent[]
}

export function CoverageAccordionBlock({ block, itemId, beneficiary = [] }: Props) {
  const t = useT()
  return (
    <Accordion title={t(block.title)}>
      {itemId === 'hospitalizationAbroad' ? (
        <EuropAssistance dependents={beneficiary} />
      ) : (
        <Paragraph color="grey700" sx={{ marginBottom: 0 }}>
          {t(block.content)}
        </Paragraph>
      )}
    </Accordion>
  )
}
