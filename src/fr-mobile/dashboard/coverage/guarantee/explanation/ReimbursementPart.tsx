import { Box, MotionView, type MotionStyle } from '@/design-system'
import { ReimbursementListItem, type ReimbursementSource } from '../../repartition/legend'

interface Props {
  title?: string
  description?: string
  source: ReimbursementSource
  isLoading?: boolean
}

const shimmer: MotionStyle = {
  animationName: { '50%': { opacity: 0.5 } },
  animationDuration: 1800,
  animationIterationCount: 'infinite',
}

/** One payer's row under the share bar. */
export function ReimbursementPart({ title, description, source, isLoading }: Props) {
  if (!isLoading) return <ReimbursementListItem source={source} title={title} subtitle={description} />
  return (
    <ReimbursementListItem
      source={source}
      subtitleView={
        <MotionView style={shimmer}>
          <Box sx={{ width: 64, height: 16, borderRadius: '$px8', backgroundColor: 'grey100' }} />
        </MotionView>
      }
    />
  )
}
