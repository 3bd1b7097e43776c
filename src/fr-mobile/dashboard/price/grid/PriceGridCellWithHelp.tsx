import { useState } from 'react'
import { BottomSheet, Icon, PressArea, Table, TextNext } from '@/design-system'

interface Props {
  cellText: string
  tooltipLabel: string
  tooltipText: string
  /** True unless given. */
  displayTooltip?: boolean
}

/** The first column holds words, the others a short amount each. */
export const wideColumn = { flex: 1.4 }

/** The heading of a row, which a press explains. */
export function PriceGridCellWithHelp({ cellText, tooltipLabel, tooltipText, displayTooltip = true }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  if (!displayTooltip)
    return (
      <Table.Cell head sx={wideColumn}>
        {cellText}
      </Table.Cell>
    )
  return (
    <Table.Cell head sx={{ ...wideColumn, paddingVertical: 0 }}>
      <PressArea
        aria-haspopup="dialog"
        onPress={() => setIsOpen(true)}
        sx={{ flexDirection: 'row', alignItems: 'center', columnGap: '$px4', minHeight: 48 }}
      >
        <TextNext weight="medium" color="$heading" sx={{ flexShrink: 1 }}>
          {cellText}
        </TextNext>
        <Icon visual="RoundedInfoLine" size="size16" color="grey700" />
      </PressArea>
      <BottomSheet.Modal
        visible={isOpen}
        closeButton="close"
        title={tooltipLabel}
        message={tooltipText}
        onClose={() => setIsOpen(false)}
      />
    </Table.Cell>
  )
}
