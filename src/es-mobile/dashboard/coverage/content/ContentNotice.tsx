import { Box, Loader } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { InlineError } from '../../../screens/InlineError'
import { useCoverageContent } from './useCoverageContent'

/** Says that the content is on its way, has failed or lacks something. Otherwise it takes no room. */
export function ContentNotice() {
  const { data, error, isIncomplete, refetch } = useCoverageContent()
  if (data) return isIncomplete ? <IncompleteNotice onRetry={refetch} /> : null
  if (error) return <InlineError onPress={refetch} />
  return (
    <Box sx={{ height: 240, alignItems: 'center', justifyContent: 'center' }}>
      <Loader />
    </Box>
  )
}
