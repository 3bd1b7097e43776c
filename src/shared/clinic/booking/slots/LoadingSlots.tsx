import { Box, Divider } from '@/design-system'
import { Bone, LoadingShapes } from '@/shared/common-mobile/screens/LoadingList'

const DAYS = ['1', '2', '3', '4', '5', '6']
const HOURS = [...DAYS, '7', '8', '9']

/** Stands in for the free days, and for the hours of the first one. */
export const LoadingSlots = () => (
  <LoadingShapes>
    <Box sx={{ flexDirection: 'row', gap: '$px8', overflow: 'hidden', padding: '$px16' }}>
      {DAYS.map((day) => (
        <Bone key={day} width={56} height={64} borderRadius="$px16" flexShrink={0} />
      ))}
    </Box>
    <Divider />
    <Box sx={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', padding: '$px16' }}>
      {HOURS.map((hour) => (
        <Bone key={hour} width="32%" height={44} borderRadius="$px16" marginBottom={8} />
      ))}
    </Box>
  </LoadingShapes>
)
