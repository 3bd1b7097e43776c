import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { PostCareActionsV2ContextProvider } from './context'
import { useCareFacts } from './useCareFacts'

export default function PostCareNavigator() {
  // They load while the member takes the photos.
  useCareFacts()
  return (
    <PostCareActionsV2ContextProvider>
      <Stack />
    </PostCareActionsV2ContextProvider>
  )
}
