import { Box, ListItem, type Color, type ListItemProps } from '@/design-system'
import { SvgLinearGradient, type Fill } from '@/shared/common-mobile/charts/LineBarChart'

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
  const { color, gradient, backgroundColor } = LEGEND_COLORS[source]
  return (
    <Box aria-hidden sx={{ padding: '$px10', borderRadius: '$px16', backgroundColor }}>
      <Box
        sx={{
          width: '$px20',
          height: '$px20',
          borderRadius: '$px8',
          overflow: 'hidden',
          backgroundColor: color,
        }}
      >
        {gradient && <SvgLinearGradient variant={gradient} />}
      </Box>
    </Box>
  )
}

export function ReimbursementListItem({ source, ...row }: ListItemProps & { source: ReimbursementSource }) {
  return (
    <ListItem
      {...row}
      decorProps={{ type: 'custom', component: <ReimbursementLegendColor source={source} /> }}
    />
  )
}
