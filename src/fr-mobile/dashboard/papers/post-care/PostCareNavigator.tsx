import { useState } from 'react'
import { callbacksOf } from '@/shared/common-mobile/navigation/callbacks'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import type { FrScreen } from '../../../typed'
import { PostCareActionsV2ContextProvider } from './context'
import { useCareFacts } from './useCareFacts'

export default function PostCareNavigator({ navigation, route }: FrScreen<'PostCareActionsV2'>) {
  const [takenUp] = useState(() => callbacksOf(route.params?.callbacks)?.takeUp())
  /** One that was taken up closes only itself: the way to the tab would also close the pages that it lies above. */
  const leave = () => (takenUp || route.params ? navigation.goBack() : navigation.navigate('InsuranceTab'))
  // They load while the member takes the photos.
  useCareFacts()
  return (
    <PostCareActionsV2ContextProvider routeKey={route.key} start={takenUp} leave={leave}>
      <Stack first={takenUp && 'SummaryUploadDoc'} />
    </PostCareActionsV2ContextProvider>
  )
}
