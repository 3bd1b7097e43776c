import type { ReactNode } from 'react'
import { Box, type Sx } from '@/design-system'
import { useT } from '../typed'

/** The grey shape of something that is on its way. */
export const Bone = ({ width, height = 14, ...sx }: Sx) => (
  <Box sx={{ width, height, borderRadius: '$px8', backgroundColor: 'grey100', ...sx }} />
)

interface ShapesProps {
  /** For screen readers, in place of "Loading". */
  label?: string
  children: ReactNode
}

/** Goes around the shapes: they are one thing to a screen reader. */
export function LoadingShapes({ label, children }: ShapesProps) {
  const t = useT()
  return (
    <Box accessible role="progressbar" aria-label={label ?? t('commonMobile:loading')}>
      {children}
    </Box>
  )
}

const lineWidths = [
  ['64%', '44%'],
  ['48%', '52%'],
  ['72%', '40%'],
  ['56%', '48%'],
  ['66%', '36%'],
] as const

interface RowsProps extends Pick<ShapesProps, 'label'> {
  rows?: number
  /** The edge of each row's picture. Without it there are only lines, for what may turn out to be anything. */
  picture?: number
  /** A sum or a tag stands at the end. */
  hasEnd?: boolean
}

export function LoadingRows({ label, rows = lineWidths.length, picture, hasEnd }: RowsProps) {
  return (
    <LoadingShapes label={label}>
      {lineWidths.slice(0, rows).map(([title, subtitle]) => (
        <Box
          key={title}
          sx={{ flexDirection: 'row', alignItems: 'center', gap: '$px12', height: (picture ?? 40) + 28 }}
        >
          {picture && <Bone width={picture} height={picture} borderRadius="$px16" />}
          <Box sx={{ flex: 1, gap: '$px8' }}>
            <Bone width={title} />
            <Bone width={subtitle} />
          </Box>
          {hasEnd && <Bone width={56} />}
        </Box>
      ))}
    </LoadingShapes>
  )
}

/** Stands in for a list whose rows have headers. */
export const LoadingList = ({ label }: { label: string }) => (
  <Box>
    <Bone width={64} marginVertical={14} />
    <LoadingRows label={label} picture={40} hasEnd />
  </Box>
)
