import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { ClaimProvider } from './context'

export default function PostCareNavigator() {
  return (
    <ClaimProvider>
      <Stack />
    </ClaimProvider>
  )
}
