import { startPicking, type OnConfirmed } from '@/shared/common-mobile/papers/choosing/pages/picking'
import type { LocalFile } from '@/platform/files'
import { useBeNavigation } from '../../../typed'

export function usePickDocument() {
  const navigation = useBeNavigation()
  return (title: string, onConfirmed: OnConfirmed, previousPages?: LocalFile[]) =>
    navigation.navigate(...startPicking({ titleOverride: title }, onConfirmed, previousPages))
}
