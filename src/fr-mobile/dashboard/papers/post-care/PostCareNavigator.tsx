import { useState } from 'react'
import { callbacksOf } from '@/shared/common-mobile/navigation/callbacks'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import type { FrScreen } from '../../../typed'
import { PostCareActionsV2ContextProvider } from './context'
import { useCareFacts } from './useCareFacts'

export default function PostCareNavigator({ route }: FrScreen<'PostCareActionsV2'>) {
  const [takenUp] = useState(() => callbacksOf(route.params?.callbacks)?.takeUp())
  // They load while the member takes the photos.
  useCareFacts()
  return (
    <PostCareActionsV2ContextProvider start={takenUp}>
      <Stack first={takenUp && 'SummaryUploadDoc'} />
    </PostCareActionsV2ContextProvider>
  )
}
