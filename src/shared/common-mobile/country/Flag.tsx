import { Path, Svg } from '@/platform/Svg'
import { Box, colors } from '@/design-system'
import type { Country } from './countries'

const RED = '#e03b3b'
const YELLOW = '#ffcd3c'
const MAPLE_LEAF =
  'M12 6.5l1.1 2.1 1.2-.5-.5 3.1 1.4-1.4.4.9 1.4-.2-.6 1.8.7.4-2.7 2.3.3 1-2.4-.3V18h-.6v-2.3l-2.4.3.3-1-2.7-2.3.7-.4-.6-1.8 1.4.2.4-.9 1.4 1.4-.5-3.1 1.2.5z'

/** The ground, then each colour with its shapes. */
const drawings: Record<Country, { ground: string; shapes: Record<string, string> }> = {
  fr: { ground: colors.grey50, shapes: { '#2f33a8': 'M0 0h8v24H0z', [RED]: 'M16 0h8v24h-8z' } },
  es: { ground: YELLOW, shapes: { [RED]: 'M0 0h24v6.5H0zM0 17.5h24V24H0z' } },
  be: { ground: YELLOW, shapes: { [colors.grey900]: 'M0 0h8v24H0z', [RED]: 'M16 0h8v24h-8z' } },
  ca: { ground: colors.grey50, shapes: { [RED]: `M0 0h5.5v24H0zM18.5 0H24v24h-5.5z${MAPLE_LEAF}` } },
}

/** Drawn, since many systems have no emoji for flags. The country's name always stands beside it. */
export function Flag({ country, size = 24 }: { country: Country; size?: number }) {
  const { ground, shapes } = drawings[country]
  return (
    <Box aria-hidden sx={{ width: size, height: size, borderRadius: size / 2, overflow: 'hidden' }}>
      <Svg width={size} height={size} viewBox="0 0 24 24">
        <Path d="M0 0h24v24H0z" fill={ground} />
        {Object.entries(shapes).map(([fill, d]) => (
          <Path key={fill} d={d} fill={fill} />
        ))}
      </Svg>
    </Box>
  )
}
