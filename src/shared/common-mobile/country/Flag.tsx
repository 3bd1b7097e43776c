import { Path, Svg } from '@/platform/Svg'
import { Box, colors } from '@/design-system'
import type { Country } from './countries'

const RED = '#e03b3b'
const BLUE = '#2f33a8'
const YELLOW = '#ffcd3c'
const MAPLE_LEAF =
  'M12 6.5l1.1 2.1 1.2-.5-.5 3.1 1.4-1.4.4.9 1.4-.2-.6 1.8.7.4-2.7 2.3.3 1-2.4-.3V18h-.6v-2.3l-2.4.3.3-1-2.7-2.3.7-.4-.6-1.8 1.4.2.4-.9 1.4 1.4-.5-3.1 1.2.5z'

/** "gb" stands for English, not for a country of ours. */
type FlagName = Country | 'gb'

/** The ground, then each colour with its shapes. */
const drawings: Record<FlagName, { ground: string; shapes: Record<string, string> }> = {
  fr: { ground: colors.grey50, shapes: { [BLUE]: 'M0 0h8v24H0z', [RED]: 'M16 0h8v24h-8z' } },
  es: { ground: YELLOW, shapes: { [RED]: 'M0 0h24v6.5H0zM0 17.5h24V24H0z' } },
  be: { ground: YELLOW, shapes: { [colors.grey900]: 'M0 0h8v24H0z', [RED]: 'M16 0h8v24h-8z' } },
  ca: { ground: colors.grey50, shapes: { [RED]: `M0 0h5.5v24H0zM18.5 0H24v24h-5.5z${MAPLE_LEAF}` } },
  gb: {
    ground: BLUE,
    shapes: {
      [colors.grey50]: 'M0 0h4l20 20v4h-4L0 4zM24 0v4L4 24H0v-4L20 0zM8 0h8v24H8zM0 8h24v8H0z',
      [RED]: 'M0 0h1.5L24 22.5V24h-1.5L0 1.5zM24 0v1.5L1.5 24H0v-1.5L22.5 0zM10 0h4v24h-4zM0 10h24v4H0z',
    },
  },
}

/** Drawn, since many systems have no emoji for flags. The country's name always stands beside it. */
export function Flag({ country, size = 24 }: { country: FlagName; size?: number }) {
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
