import { ListItem, type Color, type ListItemProps } from '@/design-system'
import { LegendColor } from '@/shared/common-mobile/charts/LegendColor'
import type { Fill } from '@/shared/common-mobile/charts/LineBarChart'

export type ReimbursementSource = 'kivo' | 'ss' | 'otherInsurer' | 'leftover' | 'netralLeftover'

/** A payer's bar and its swatch. `backgroundColor` is the swatch's ground. */
export const LEGEND_COLORS: Record<ReimbursementSource, Fill & { backgroundColor: Color }> = {
  kivo: { gradient: 'orange-to-purple', backgroundColor: 'pink100' },
  ss: { color: 'warning300', backgroundColor: 'warning100' },
  otherInsurer: { color: 'pink300', backgroundColor: 'pink100' },
  leftover: { color: 'action500', backgroundColor: 'action50' },
  netralLeftover: { color: 'grey100', backgroundColor: 'grey100' },
}

export function ReimbursementLegendColor({ source }: { source: ReimbursementSource }) {
  return <LegendColor {...LEGEND_COLORS[source]} baseSize={20} />
}

export function ReimbursementListItem({ source, ...row }: ListItemProps & { source: ReimbursementSource }) {
  return (
    <ListItem
      {...row}
      decorProps={{ type: 'custom', component: <ReimbursementLegendColor source={source} /> }}
    />
  )
}
