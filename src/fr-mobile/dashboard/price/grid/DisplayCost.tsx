import { Table, TextNext, type TextNextProps } from '@/design-system'
import { AmountSource, type Cost } from '../../../pricing/Cost'
import { CostAmount } from '../breakdown/CostAmount'

interface Props {
  cost: Cost
  costAmountSource: AmountSource
  /** Those of all amounts of the grid. */
  decimalDigits: 0 | 2
}

/** A cell. Only the member's own price shows what it was before a discount. */
export const DisplayCost = ({ costAmountSource, ...cost }: Props) => (
  <Table.Cell textAlign="end">
    <CostAmount
      {...cost}
      costAmountSource={costAmountSource}
      showStrikethroughCost={costAmountSource === AmountSource.Member}
      WrapperComponent={Amount}
    />
  </Table.Cell>
)

const Amount = (props: TextNextProps) => <TextNext align="right" {...props} />
