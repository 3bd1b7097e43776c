import { Loader } from '@/design-system'

export function LoadingScreen() {
  return <Loader color="brand" sx={{ flex: 1 }} />
}
