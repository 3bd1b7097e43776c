import { Box, type Sx } from '@/design-system'

/** The grey shape of something that is on its way. */
export const Bone = ({ width, height = 14, ...sx }: Sx) => (
  <Box sx={{ width, height, borderRadius: '$px8', backgroundColor: 'grey100', ...sx }} />
)

const lineWidths = [
  ['64%', '44%'],
  ['48%', '52%'],
  ['72%', '40%'],
  ['56%', '48%'],
  ['66%', '36%'],
] as const

/** Stands in for the rows of a list. `label` is for screen readers. */
export function LoadingList({ label }: { label: string }) {
  return (
    <Box accessible role="progressbar" aria-label={label}>
      <Bone width={64} marginVertical={14} />
      {lineWidths.map(([title, subtitle]) => (
        <Box key={title} sx={{ flexDirection: 'row', alignItems: 'center', gap: '$px12', height: 68 }}>
          <Bone width={40} height={40} borderRadius="$px16" />
          <Box sx={{ flex: 1, gap: '$px8' }}>
            <Bone width={title} />
            <Bone width={subtitle} />
          </Box>
          <Bone width={56} />
        </Box>
      ))}
    </Box>
  )
}
