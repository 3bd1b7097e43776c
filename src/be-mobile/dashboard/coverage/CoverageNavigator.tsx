/*
 * Renders the shared navigation Stack as it is, passing no options.
 */
import { Stack } from '@/shared/common-mobile/navigation/Stack'

export default function CoverageNavigator() {
  return <Stack />
}
