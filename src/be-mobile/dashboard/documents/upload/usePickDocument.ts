import { startPicking, type OnConfirmed } from '@/shared/common-mobile/papers/choosing/pages/picking'
import { useBeNavigation } from '../../../typed'

export function usePickDocument() {
  const navigation = useBeNavigation()
  return (title: string, onConfirmed: OnConfirmed) =>
    navigation.navigate(...startPicking({ titleOverride: title }, onConfirmed))
}
